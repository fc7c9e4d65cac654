using System.Text;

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
        using var server = new WebServer(stream =>
            stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 {status} X\r\nLocation: http://localhost/\r\nContent-Length: 0\r\n\r\n")).AsTask());
        var checker = new ConnectivityChecker
        {
            ConnectivityTestHosts = [""],
            ConnectivityTestTimeout = 30_000,
            ConnectivityTestUrls = ["", "no address", "ftp://127.0.0.1/", "http://127.0.0.1:1/", server.Address],
        };
        Assert.Equal(isReachable, await checker.CheckInternetConnectionAsync());
    }

    [Fact]
    public async Task Without_anybody_to_ask_there_is_no_internet() =>
        Assert.False(await new ConnectivityChecker { ConnectivityTestHosts = [], ConnectivityTestUrls = [] }.CheckInternetConnectionAsync());
}
