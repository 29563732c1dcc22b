using Client.Account;
using Client.Logging.Loggers;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Logging;

/// <summary>Tells the backend what developers want to know. May be called on any thread, and never fails.</summary>
public static class ServerLogger
{
    public static void LogMessage(string message) => Send(new ClientLog { Message = message });

    private static void Send(ClientLog log)
    {
        log.DeviceUniqueId = DeviceInfo.Info?.UniqueId;
        log.BuildId = WrenfoldApp.BuildManifest?.VersionNumber;
        log.UserId = Pellora.Initialized ? Pellora.BaseService!.HttpClient.GetUserId() : "unknown";
        PelloraLogger.SendClientLog(log);
    }
}
