using System.Net;
using System.Net.Sockets;

namespace Merovane.App.Tests;

public sealed class ConnectivityTests
{
    [Theory]
    [InlineData(200, true)]
    [InlineData(204, true)]
    [InlineData(301, false)]
    [InlineData(404, false)]
    public async Task Only_a_success_counts_as_an_answer(int status, bool isReachable)
    {
        using var server = new TcpListener(IPAddress.Loopback, 0);
        server.Start();
        var answering = Task.Run(async () =>
        {
            using var client = await server.AcceptTcpClientAsync();
            var stream = client.GetStream();
            // A question that is not read to its end would break the connection off.
            using var question = new StreamReader(stream, leaveOpen: true);
            while (await question.ReadLineAsync() is not (null or "")) { }
            await stream.WriteAsync(System.Text.Encoding.ASCII.GetBytes($"HTTP/1.1 {status} X\r\nLocation: http://localhost/\r\nContent-Length: 0\r\nConnection: close\r\n\r\n"));
        });
        var checker = new ConnectivityChecker
        {
            ConnectivityTestHosts = [],
            ConnectivityTestTimeout = 30_000,
            ConnectivityTestUrls = ["no address", "http://127.0.0.1:1/", $"http://127.0.0.1:{((IPEndPoint)server.LocalEndpoint).Port}/"],
        };
        Assert.Equal(isReachable, await checker.CheckInternetConnectionAsync());
        await answering;
    }

    [Fact]
    public async Task Without_anybody_to_ask_there_is_no_internet() =>
        Assert.False(await new ConnectivityChecker { ConnectivityTestHosts = [], ConnectivityTestUrls = [] }.CheckInternetConnectionAsync());
}
