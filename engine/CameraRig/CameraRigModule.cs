using System.Collections.Generic;

namespace GameEngine;

/// <summary>Moves the render cameras once everything else has moved.</summary>
internal sealed class CameraRigModule : FrameModule
{
    public static CameraRigModule Current { get; private set; } = null!;

    public List<CameraRig> Rigs { get; } = [];

    /// <summary>The virtual cameras that are active, in no particular order.</summary>
    public List<VirtualCamera> Cameras { get; } = [];

    /// <summary>The active camera with the highest priority, the newest in a tie; null if there is none.</summary>
    public VirtualCamera? Highest
    {
        get
        {
            VirtualCamera? highest = null;
            foreach (var camera in Cameras)
            {
                if (highest == null || camera.Priority > highest.Priority || (camera.Priority == highest.Priority && camera.Id > highest.Id))
                    highest = camera;
            }

            return highest;
        }
    }

    /// <summary>The aspect ratio of the rendered view.</summary>
    public float Aspect => (Rigs.Count > 0 ? Rigs[0].Get<Camera>() : Camera.Main)?.Aspect ?? 1;

    public override void Start(EngineHost host) => Current = this;

    public override void MoveCameras()
    {
        foreach (var rig in Rigs)
            rig.UpdateCamera(Clock.Delta);
    }
}
