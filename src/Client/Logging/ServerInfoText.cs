using GameEngine;

namespace Client.Logging;

/// <summary>Shows the server and the version of the build in the text of a <see cref="ServerInfoDisplay"/>. Not used at present.</summary>
public sealed class ServerInfoText : ScriptComponent
{
    protected override void Begin()
    {
        var build = WrenfoldApp.BuildManifest;
        var server = string.IsNullOrEmpty(build.ServerAddress) ? "none" : $"{build.ServerAddress} {build.InitialServerRegion}";
        Get<UiText>()!.Text = UiText.Escape($"Server: {server}") + "\n" + UiText.Escape($"Version: {build.VersionNumber}");
    }
}
