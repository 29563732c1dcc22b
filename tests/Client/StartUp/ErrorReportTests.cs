using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using System.Threading;
using Client.Logging;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.General;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.StartUp;

public sealed class ErrorReportTests : EndToEndTestBase
{
    private const string Secret = "a-secret-that-stays-here";

    private readonly ConcurrentQueue<(string Path, string Body)> _requests = [];

    [Fact]
    public void ErrorReportsSendTheFirstThreeErrorsAsLogUploadAndMessage()
    {
        using var server = Listen();
        TestDeployment.Use($$"""
            { "Backend": "{{server.Address}}", "ChatWebhook": "{{server.Address}}chat",
              "Storage": { "Endpoint": "{{server.Address}}bucket", "Bucket": "ours", "KeyId": "KEY", "Secret": "{{Secret}}" } }
            """);
        Start(Product.WrenfoldWorld, BuildConfiguration.Debug);
        Frames();
        for (var i = 1; i <= 4; i++)
            Log.Error($"Fault {i}: größer");
        ClaimErrors("^Fault ");
        GoOnUntil(() => _requests.Count >= 9);
        OpenRequests.WaitForAll(() => Frames());

        var log = JObject.Parse(Bodies("/logs").First(static body => body.Contains("Fault 1")));
        Assert.True((bool)log["IsError"]!);
        Assert.StartsWith("Fault 1: größer", (string?)log["Message"]);
        Assert.Contains("PlayerId: unknown-player-id", (string?)log["Message"]);
        Assert.Equal("#bugs", (string?)JObject.Parse(Bodies("/chat")[0])["channel"]);
        Assert.Equal(3, Bodies("/logs").Count);
        Assert.Equal(3, Bodies("/chat").Count);
        Assert.Equal(3, Bodies("/bucket").Count);
        Assert.DoesNotContain(_requests, static request => request.Body.Contains("Fault 4"));
        Assert.DoesNotContain(_requests, static request => request.Body.Contains(Secret));

        var upload = Bodies("/bucket").First(static body => body.Contains("Fault 1"));
        // Reports are stored as ASCII text.
        Assert.Contains("Fault 1: gr??er", upload);
        AssertStorageAccepts(upload);
    }

    /// <summary>A proxy or a wrong address also answers 403 or 404, and then the report must be sent again.</summary>
    [Fact]
    public void CrashReportIsSettledOnlyOnceTheStorageHasExaminedIt()
    {
        using var server = new LocalServer(static (request, response) =>
        {
            using var reader = new StreamReader(request.InputStream, Encoding.UTF8);
            response.StatusCode = int.Parse(Regex.Match(reader.ReadToEnd(), "Answer: (\\d+)").Groups[1].Value);
        });
        TestDeployment.Use($$"""{ "Storage": { "Endpoint": "{{server.Address}}", "Bucket": "ours", "KeyId": "KEY", "Secret": "{{Secret}}" } }""");
        Start(Product.WrenfoldWorld);
        Frames();
        var settled = new List<int>();
        foreach (var answer in new[] { 403, 404, 503, 400, 200 })
        {
            ServerLogger.LogCrash($"Answer: {answer}", DateTime.UnixEpoch, () => settled.Add(answer));
            GoOnUntil(() => answer > 400 || settled.Contains(answer));
        }

        Assert.Equal([400, 200], settled);
    }

    /// <summary>A storage that always refuses them must not get more reports at each start.</summary>
    [Fact]
    public void OnlyTheLastTenCrashReportsAreKeptForTheStorage()
    {
        var uploads = 0;
        using var server = new LocalServer((request, response) =>
        {
            response.StatusCode = (int)HttpStatusCode.Forbidden;
            if (request.Url!.AbsolutePath == "/bucket")
                Interlocked.Increment(ref uploads);
        });
        TestDeployment.Use($$"""{ "Storage": { "Endpoint": "{{server.Address}}bucket", "Bucket": "ours", "KeyId": "KEY", "Secret": "{{Secret}}" } }""");
        var folder = Directory.CreateDirectory(Path.Combine(Application.PersistentFolder, "sessions"));
        for (var i = 0; i < 12; i++)
            File.WriteAllText(Path.Combine(folder.FullName, $"{i}.log"), "A crash");

        Start(Product.WrenfoldWorld);
        GoOnUntil(() => Volatile.Read(ref uploads) >= 10);
        OpenRequests.WaitForAll(() => Frames());

        Assert.Equal(10, uploads);
        Assert.Equal(10, CrashFiles.ReadAll().Count);
    }

    [Theory]
    [InlineData(Product.WrenfoldWorld)]
    [InlineData(Product.WrenfoldTeacherPlatform)]
    public void ProgramWithoutSettingsOpensNoConnection(Product product)
    {
        using var connections = new ConnectionListener();
        using var server = Listen();
        using (var client = new TcpClient("127.0.0.1", new Uri(server.Address).Port))
            Assert.True(client.Connected);
        var connectionsBefore = connections.Count;
        Assert.NotEqual(0, connectionsBefore);

        StartAndEnter(product);
        Log.Error("An error of the program");
        ClaimErrors("^An error of the program");
        Frames(60);
        Restart();
        Assert.Equal(connectionsBefore, connections.Count);
    }

    /// <summary>Checks the policy, its signature and the order of the fields.</summary>
    private static void AssertStorageAccepts(string upload)
    {
        var policy = Field(upload, "policy");
        Assert.Equal(Convert.ToBase64String(HMACSHA1.HashData(Encoding.ASCII.GetBytes(Secret), Encoding.ASCII.GetBytes(policy))), Field(upload, "signature"));
        var conditions = (JArray)JObject.Parse(Encoding.UTF8.GetString(Convert.FromBase64String(policy)))["conditions"]!;
        Assert.Equal("""{"bucket":"ours"}""", conditions[1].ToString(Newtonsoft.Json.Formatting.None));
        Assert.StartsWith("exceptions/", Field(upload, "key"));
        Assert.True(upload.IndexOf("name=\"file\"", StringComparison.Ordinal) > upload.IndexOf("name=\"Content-Type\"", StringComparison.Ordinal));
    }

    private static string Field(string form, string name) => Regex.Match(form, $"name=\"{name}\"\r\n\r\n(.*?)\r\n").Groups[1].Value;

    private List<string> Bodies(string end)
    {
        var requests = _requests.Where(request => request.Path.EndsWith(end, StringComparison.Ordinal));
        return [.. requests.Select(static request => request.Body)];
    }

    private LocalServer Listen() => new((request, response) =>
    {
        using var reader = new StreamReader(request.InputStream, Encoding.UTF8);
        _requests.Enqueue((request.Url!.AbsolutePath, reader.ReadToEnd()));
        response.StatusCode = (int)HttpStatusCode.OK;
    });
}
