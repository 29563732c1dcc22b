using System.Collections;
using System.Numerics;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas;
using Client.Areas.Transitions;
using Client.Assets.Common;
using Client.CameraControllers;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Enums;
using Client.Physicals;
using Tech.Engine;
using Tech.Engine.Easing;
using Tech.FMOD;
using MapMusic = Client.FMOD.Banks.World.bgm.World;
using MapSounds = Client.FMOD.Banks.UI.sfx.World;

namespace Client.Screens.WorldMap;

/// <summary>Lifts the child above the clouds, shows her the map, and sets her down where she has chosen.</summary>
public sealed class WorldMapScreen : Screen
{
    /// <summary>By how many metres the camera draws back.</summary>
    public const float ZoomOutUnit = 10;

    private const float SecondsOfLanding = 1.5f;

    private WorldMapInterface _interface = null!;
    private MapCloudTransition _transition = null!;
    private WorldMapLocation.LocationData? _destination;
    private Cinecamera? _cinecamera;
    private FMODEvent _bgm = null!;

    private static Player Player => GameWorldRuntime.Player;

    private static FollowPlayer? Follower => GameCamera.Cinecamera.Controller as FollowPlayer;

    /// <summary>Where on the map the child is; null in an area that is not on it.</summary>
    public static MapLocation? DetermineCurrentLocation()
    {
        var area = AreaManager.Instance!.Current!.AreaName;
        var part = CollisionTest.GetCollider(Player.Position + Vector3.UnitY * 5, Player.Position);
        return WorldMapLocation.Find(area, part?.SceneObject.Name) ?? WorldMapLocation.Find(area, null);
    }

    public override void HandleInput()
    {
        base.HandleInput();
        if (_interface.IsInstatiated)
            _interface.HandleInput();
    }

    /// <param name="location">Where to go.</param>
    /// <param name="dismiss">Whether the map only closes.</param>
    public void HandleGoTo(MapLocation? location, bool dismiss)
    {
        _destination = dismiss ? null : FindDestination(location);
        if (_destination == null && !dismiss)
            return;
        FMODEvent.PlayOneShot(FMODIndependentScope.Instance!, MapSounds.sfx_WorldMapClose);
        _interface.GoTo -= HandleGoTo;
        _transition.OnLoadDestScene += _destination == null ? CloseWorldMap
            : location == _interface.AvatarCurrentLocation ? CloseWorldMapThenRunToTheDestination
            : AreaManager.CurrentAreaIs(_destination.AreaName) ? MoveToTheDestinationThenCloseWorldMap
            : CloseWorldMapThenTeleportToTheDestination;
        // A quick choice comes before the clouds have cleared, and then they never say so.
        _cinecamera?.Delete();
        _transition.SetActive(true);
        _transition.Exit();
    }

    /// <summary>Leaves the child where she is.</summary>
    public void CloseWorldMap()
    {
        _transition.OnLoadDestScene -= CloseWorldMap;
        NewCoroutine(Close);
    }

    /// <summary>Lets the child walk to the middle of the place where she is already.</summary>
    public void CloseWorldMapThenRunToTheDestination()
    {
        _transition.OnLoadDestScene -= CloseWorldMapThenRunToTheDestination;
        var player = Player;
        var destination = _destination!.DestinationObject.Position;
        Deleted += _ =>
        {
            if (!player.IsDeleted)
                player.Controller.WalkToWorldPoint(destination, allowPartialPath: true);
        };
        NewCoroutine(Close);
    }

    /// <summary>Sets the child down in another part of her area.</summary>
    public void MoveToTheDestinationThenCloseWorldMap()
    {
        _transition.OnLoadDestScene -= MoveToTheDestinationThenCloseWorldMap;
        Player.MoveToTransform(_destination!.DestinationObject);
        NewCoroutine(Close);
    }

    /// <summary>Enters another area behind the clouds.</summary>
    public void CloseWorldMapThenTeleportToTheDestination()
    {
        _transition.OnLoadDestScene -= CloseWorldMapThenTeleportToTheDestination;
        NewCoroutine(() => Teleport(_destination!));
    }

    protected override void CreatePhysicals()
    {
        _interface = new WorldMapInterface(this);
        _transition = new MapCloudTransition(this);
        _bgm = new FMODEvent(MapMusic.bgm_OverworldMap, this, fadeOutOnStop: true);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        // They belong to the player, because the landing goes on when this screen has closed.
        foreach (var effect in new[] { Effects.TeleportLandEffect, Effects.TeleportStartEffect })
        {
            if (!Player.Scope.Assets.ContainsKey(effect))
                yield return Effect.Initialize(Player.Scope, effect).Load();
        }
    }

    protected override void PostLoad()
    {
        Player.Controller.CancelCurrentInteraction();
        Player.Controller.StopMoving();
        _interface.AvatarCurrentLocation = DetermineCurrentLocation();
        if (Follower is { } follower)
            _cinecamera = new Cinecamera(this, "WorldMap Zoom-out Camera", ViewFrom(follower, ZoomOutUnit), LerpMode.Smooth);
        Player.PlayAnimation(StudentAnimControllerAnimations.TeleportStart, crossfadeDuration: 0.2f);
        Effect.Spawn(Player.Scope, Effects.TeleportStartEffect, Player, deleteWhenFinished: true);
        _transition.Instantiate();
        _transition.OnInstantiateMap += InstantiateMap;
        _transition.OnDisableClouds += ClearClouds;
    }

    private static RuntimeObjectCamera ViewFrom(FollowPlayer follower, float farther)
    {
        var usual = GameCamera.Instance!.DefaultCamera!;
        var distance = follower.FollowDistance + farther;
        return new RuntimeObjectCamera
        {
            Position = follower.GetPositionByDistance(distance),
            Rotation = usual.Rotation,
            Fov = usual.Fov,
            Mode = usual.Mode,
            FollowDistance = distance,
        };
    }

    private static WorldMapLocation.LocationData? FindDestination(MapLocation? location) =>
        location is var (place, index) && WorldMapLocation.Mapper.TryGetValue(place, out var spots) && index < spots.Count ? spots[index] : null;

    private void InstantiateMap()
    {
        _bgm.Play();
        _interface.Instantiate();
        _interface.GoTo += HandleGoTo;
        _transition.Transform.MoveToLast();
        _transition.OnInstantiateMap -= InstantiateMap;
    }

    private void ClearClouds()
    {
        _cinecamera?.Delete();
        _transition.OnDisableClouds -= ClearClouds;
        _transition.SetActive(false);
    }

    private IEnumerator Close()
    {
        _interface.Delete();
        var clouds = NewTransient("Clouds");
        _transition.OnEnd += clouds.Delete;
        yield return NewBarrier(clouds, ZoomIn());
        ScreenManager.Remove(this);
    }

    private IEnumerator Teleport(WorldMapLocation.LocationData destination)
    {
        _interface.Delete();
        _transition.Pause(true);
        var enteringArea = AreaManager.EnterArea(destination.AreaName, destination.DestinationObject, TransitionType.None);
        // The clouds stand still until the area has loaded.
        LoadingIcon.Show(enteringArea);
        yield return enteringArea;
        _transition.Pause(false);
        yield return Close();
    }

    private IEnumerator ZoomIn()
    {
        if (Follower is not { } follower)
        {
            Land();
            yield break;
        }

        var camera = new Cinecamera(this, "WorldMap Zoom-in Camera", ViewFrom(follower, ZoomOutUnit), LerpMode.Snap);
        yield return 200;
        Land();
        yield return camera.SetCamera(
            ViewFrom(follower, 0), LerpMode.Smooth, SecondsOfLanding, null, Easings.Functions.QuinticEaseOut, Easings.Functions.Linear);
    }

    private void Land()
    {
        Effect.Spawn(Player.Scope, Effects.TeleportLandEffect, Player, deleteWhenFinished: true);
        Player.PlayAnimationOnce(StudentAnimControllerAnimations.TeleportEnd);
    }
}
