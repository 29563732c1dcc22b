using System.Collections;
using Client.Areas.Generated;
using Client.EditorWorldData;
using GameEngine;
using Tech.FMOD;
using Tech.General;
using Footsteps = Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.Footsteps;

namespace Client.Areas;

/// <summary>The music room with the stage for songs.</summary>
public sealed class MusicRoom : Area
{
    private SceneObject? _staticCurtains;

    public override AreaNames AreaName => AreaNames.MusicRoom;

    public override RuntimeObjectCamera DefaultCamera => MusicRoomAreaData.Global.DefaultCamera;

    public override FMODEventParameter SurfaceType => Footsteps.Parameters.Carpet;

    /// <summary>Shows or hides the static curtains if the player is in the music room.</summary>
    public static void ShowStaticCurtains(bool visible)
    {
        if (AreaManager.Instance?.Current is MusicRoom { IsDeleted: false } room)
            room.SetStaticCurtainVisible(visible);
    }

    public override IEnumerator Enter()
    {
        yield return base.Enter();
        SetStaticCurtainVisible(true);
    }

    /// <summary>Shows or hides the curtains of the scene, which are hidden while animated curtains replace them.</summary>
    public void SetStaticCurtainVisible(bool visible)
    {
        _staticCurtains ??= FindCurtains();
        if (_staticCurtains is null)
            return;
        if (_staticCurtains.Exists())
            _staticCurtains.Active = visible;
        else
            Log.Error("SetStaticCurtainVisible - no static Curtains SceneObject was found!");
    }

    private static SceneObject? FindCurtains()
    {
        if (SceneObject.FindActive("MusicRoomEnvironment") is not { } room)
        {
            Log.Error("SetStaticCurtainVisible - no MusicRoomEnvironment was found!");
            return null;
        }

        var curtains = room.Find("Curtains");
        if (curtains == null)
            Log.Error("SetStaticCurtainVisible - no Curtains was found!");
        return curtains;
    }
}
