using Client.Assets.Debug;
using Client.Physicals;
using Tech.Engine;

namespace Client.Logging;

/// <summary>The canvas with information about the server, for those who look for a fault.</summary>
public sealed class ServerInfoDisplay() : Scope(keepScreenActive: false)
{
    private PhysicalGeneric _canvas = null!;

    protected override void CreatePhysicals() => _canvas = new PhysicalGeneric(this, ServerInfo.ServerInfoCanvas);

    protected override void PostLoad()
    {
        base.PostLoad();
        _canvas.Instantiate();
    }
}
