using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Merovane.App.Tests;

/// <summary>A web server of one test, which answers every request as the test wants it, badly too.</summary>
internal sealed class WebServer : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly Func<NetworkStream, Task> answer;

    // Held, or the garbage collector could take the connection while it waits.
    private Task? answering;

    // In many companies and universities requests go through a proxy, which knows nothing of this computer's own servers.
    static WebServer() => HttpClient.DefaultProxy = new WebProxy();

    public WebServer(Func<NetworkStream, Task> answer)
    {
        this.answer = answer;
        listener.Start();
        _ = Task.Run(ServeAsync);
    }

    public string Address => $"http://{listener.LocalEndpoint}/fonts";

    /// <summary>The first line of every request.</summary>
    public List<string> Requests { get; } = [];

    public static byte[] Head(long length) => Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {length}\r\n\r\n");

    public void Dispose() => listener.Dispose();

    private async Task ServeAsync()
    {
        while (true)
        {
            using var client = await listener.AcceptTcpClientAsync();
            await using var stream = client.GetStream();
            using var reader = new StreamReader(stream, leaveOpen: true);
            Requests.Add((await reader.ReadLineAsync())!);
            while (await reader.ReadLineAsync() is not (null or ""))
            {
            }
            await (answering = answer(stream));
        }
    }
}
