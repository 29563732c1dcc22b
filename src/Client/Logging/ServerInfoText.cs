using GameEngine;

namespace Client.Logging;

/// <summary>Writes into the text beside it which backend this build talks to.</summary>
public sealed class ServerInfoText : ScriptComponent
{
    protected override void Begin()
    {
        var build = WrenfoldApp.BuildManifest;
        var server = string.IsNullOrEmpty(build.ServerAddress) ? "none" : $"{build.ServerAddress} {build.InitialServerRegion}";
        Get<UiText>()!.Text = UiText.Escape($"Server: {server}") + "\n" + UiText.Escape($"Version: {build.VersionNumber}");
    }
}
