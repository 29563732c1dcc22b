using System.Collections.Generic;

namespace GameEngine;

/// <summary>Moves the cameras that have a <see cref="CameraRig"/>, after everything else has moved.</summary>
internal sealed class CameraRigModule : FrameModule
{
    public static CameraRigModule Current { get; private set; } = null!;

    public List<CameraRig> Rigs { get; } = [];

    /// <summary>The active virtual cameras, in no particular order.</summary>
    public List<VirtualCamera> Cameras { get; } = [];

    /// <summary>The active virtual camera that was created last, or null.</summary>
    public VirtualCamera? Newest
    {
        get
        {
            VirtualCamera? newest = null;
            foreach (var camera in Cameras)
            {
                if (newest == null || camera.Id > newest.Id)
                    newest = camera;
            }

            return newest;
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
