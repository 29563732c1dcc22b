using Client.Assets.Debug;
using Client.Physicals;
using Tech.Engine;

namespace Client.Logging;

/// <summary>A canvas that shows the server and the version of the build, for troubleshooting. Not used at present.</summary>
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
