using Client.Areas;
using Client.Cinecameras;
using Client.Enums;
using Client.Layouts.Common.Physicals.KidEarnXPCam;
using Client.Physicals;
using Tech.Engine;

namespace Client.Sequences.CelebrateProgression;

/// <summary>The camera for the close-up of the avatar while its crowns fill up. Not used at present.</summary>
public sealed class CelebrateProgressionCameraController(Scope scope) : Physical(scope)
{
    private Cinecamera _cinecamera = null!;

    public override object PrefabKey => Assets.Common.Physicals.KidEarnXPCam;

    public void Delete(LerpMode lerp)
    {
        // In the music room, the view stays at the avatar: the world's camera takes over the position of this one.
        if (AreaManager.CurrentAreaIs(AreaNames.MusicRoom))
            GameCamera.Cinecamera.SetCamera(_cinecamera.GetAsRuntimeCamera(), LerpMode.Snap);
        _cinecamera.Delete(lerp);
        Delete();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _cinecamera = CameraStand.Replace(new KidEarnXPCamLayout(SceneObject).PreviewCamera, this, "Leveling Up Camera");
        _cinecamera.BlendOutMode = LerpMode.Smooth;
    }
}
