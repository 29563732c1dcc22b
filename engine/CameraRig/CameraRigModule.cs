using System.Collections.Generic;

namespace GameEngine;

/// <summary>Moves the cameras that have a <see cref="CameraRig"/>, after everything else has moved.</summary>
internal sealed class CameraRigModule : FrameModule
{
    public static CameraRigModule Current { get; private set; } = null!;

    public List<CameraRig> Rigs { get; } = [];

    /// <summary>The active virtual cameras, in no particular order.</summary>
    public List<VirtualCamera> Cameras { get; } = [];

    /// <summary>The active virtual camera with the highest priority, or null. Of several, it is the newest.</summary>
    public VirtualCamera? Highest
    {
        get
        {
            VirtualCamera? highest = null;
            foreach (var camera in Cameras)
            {
                if (highest == null || (camera.Priority, camera.Id).CompareTo((highest.Priority, highest.Id)) > 0)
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
