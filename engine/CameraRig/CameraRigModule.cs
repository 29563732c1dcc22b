using System.Collections.Generic;

namespace GameEngine;

/// <summary>Moves the render cameras once everything else has moved.</summary>
internal sealed class CameraRigModule : FrameModule
{
    private static CameraRigModule? _current;

    public static CameraRigModule Current => _current!;

    public List<CameraRig> Rigs { get; } = [];

    /// <summary>The virtual cameras that are active, in no particular order.</summary>
    public List<VirtualCamera> Cameras { get; } = [];

    public override void Start(EngineHost host) => _current = this;

    public override void Stop() => _current = null;

    public override void MoveCameras()
    {
        foreach (var rig in Rigs)
            rig.Show(Clock.Delta);
    }
}
