using System;
using System.Net.Http;
using System.Text;
using System.Threading.Tasks;
using Client.Account;
using GameEngine;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Logging.Loggers;

/// <summary>Posts log entries to the backend, if the build has one. This works without a signed-in user.</summary>
public static class PelloraLogger
{
    private static readonly HttpClient LogSender = new(CertificateHandler.NewConnection());

    public static void SendClientLog(ClientLog log)
    {
        if (WrenfoldApp.BuildManifest is not { ServerAddress: not "" } manifest)
            return;
        // The service address ends with a slash, and the backend expects the second one as well.
        _ = Post(Pellora.AddressOf(PelloraAuthSequence.GetPelloraEndpoint(manifest.Product)) + "/logs", RecordJson.Write(log));
    }

    private static Task Post(string address, string json) => Task.Run(async () =>
    {
        try
        {
            using var response = await LogSender.PostAsync(address, new StringContent(json, Encoding.UTF8, "application/json"));
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException)
        {
            EngineLog.Warning($"A log entry did not reach the backend: {exception.GetBaseException().Message}");
        }
    });
}
