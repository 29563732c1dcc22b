using System;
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

/// <summary>The world map, with which the player travels to another place. Clouds cover the changes between the world and the map.</summary>
public sealed class WorldMapScreen : Screen
{
    /// <summary>The distance by which the camera zooms out, in metres.</summary>
    public const float ZoomOutUnit = 10;

    private const float ZoomInSeconds = 1.5f;
    private const int LandingDelayMs = 200;

    /// <summary>The height above the player from which the ray that finds the place on the map starts.</summary>
    private const float RayHeightMetres = 5;

    private WorldMapInterface _interface = null!;
    private MapCloudTransition _transition = null!;
    private WorldMapLocation.LocationData? _destination;
    private Cinecamera? _cinecamera;
    private FMODEvent _bgm = null!;

    private static Player Player => GameWorldRuntime.Player;

    private static FollowPlayer? Follower => GameCamera.Cinecamera.Controller as FollowPlayer;

    /// <summary>Returns the player's location on the map, or null in an area that is not on the map.</summary>
    public static MapLocation? DetermineCurrentLocation()
    {
        var area = AreaManager.Instance!.Current!.AreaName;
        var collider = CollisionTest.GetCollider(Player.Position + Vector3.UnitY * RayHeightMetres, Player.Position);
        return WorldMapLocation.Find(area, collider?.SceneObject.Name) ?? WorldMapLocation.Find(area, null);
    }

    public override void HandleInput()
    {
        base.HandleInput();
        if (_interface.IsInstatiated)
            _interface.HandleInput();
    }

    /// <summary>Closes the map, and moves the player to a destination.</summary>
    /// <param name="location">The destination.</param>
    /// <param name="dismiss">Whether to close the map without moving the player.</param>
    public void HandleGoTo(MapLocation? location, bool dismiss)
    {
        _destination = dismiss ? null : FindDestination(location);
        if (_destination == null && !dismiss)
            return;
        FMODEvent.PlayOneShot(FMODIndependentScope.Instance, MapSounds.sfx_WorldMapClose);
        _interface.GoTo -= HandleGoTo;
        _transition.OnLoadDestScene += ChooseWayTo(location);
        // If the choice is made before the clouds have cleared, RemoveClouds is never called.
        _cinecamera?.Delete();
        _transition.SetActive(true);
        _transition.Exit();
    }

    /// <summary>Closes the map without moving the player.</summary>
    public void CloseWorldMap()
    {
        _transition.OnLoadDestScene -= CloseWorldMap;
        NewCoroutine(Close);
    }

    /// <summary>Closes the map, after which the player walks to the destination, which is nearby.</summary>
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

    /// <summary>Places the player at a destination in the current area, and closes the map.</summary>
    public void MoveToTheDestinationThenCloseWorldMap()
    {
        _transition.OnLoadDestScene -= MoveToTheDestinationThenCloseWorldMap;
        Player.MoveToTransform(_destination!.DestinationObject);
        NewCoroutine(Close);
    }

    /// <summary>Closes the map and enters the destination's area while the clouds cover the screen.</summary>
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
        // The player's scope owns the effects, because the landing effect can outlast this screen.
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
        Player.PlayAnimation(StudentAnimControllerAnimations.TeleportStart, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        Effect.Spawn(Player.Scope, Effects.TeleportStartEffect, Player, deleteWhenFinished: true);
        _transition.Instantiate();
        _transition.OnInstantiateMap += InstantiateMap;
        _transition.OnDisableClouds += RemoveClouds;
    }

    /// <summary>Returns the usual view of the player from a greater distance.</summary>
    private static RuntimeObjectCamera ViewFrom(FollowPlayer follower, float additionalDistance)
    {
        var defaultCamera = GameCamera.Instance!.DefaultCamera!;
        var distance = follower.FollowDistance + additionalDistance;
        return new RuntimeObjectCamera
        {
            Position = follower.GetPositionByDistance(distance),
            Rotation = defaultCamera.Rotation,
            Fov = defaultCamera.Fov,
            Mode = defaultCamera.Mode,
            FollowDistance = distance,
        };
    }

    private static WorldMapLocation.LocationData? FindDestination(MapLocation? location)
    {
        if (location is not var (place, index) || !WorldMapLocation.Mapper.TryGetValue(place, out var destinations))
            return null;
        return index < destinations.Count ? destinations[index] : null;
    }

    private Action ChooseWayTo(MapLocation? location)
    {
        if (_destination == null)
            return CloseWorldMap;
        if (location == _interface.AvatarCurrentLocation)
            return CloseWorldMapThenRunToTheDestination;
        return AreaManager.CurrentAreaIs(_destination.AreaName) ? MoveToTheDestinationThenCloseWorldMap : CloseWorldMapThenTeleportToTheDestination;
    }

    private static void Land()
    {
        Effect.Spawn(Player.Scope, Effects.TeleportLandEffect, Player, deleteWhenFinished: true);
        Player.PlayAnimationOnce(StudentAnimControllerAnimations.TeleportEnd);
    }

    private void InstantiateMap()
    {
        _bgm.Play();
        _interface.Instantiate();
        _interface.GoTo += HandleGoTo;
        _transition.Transform.MoveToLast();
        _transition.OnInstantiateMap -= InstantiateMap;
    }

    private void RemoveClouds()
    {
        _cinecamera?.Delete();
        _transition.OnDisableClouds -= RemoveClouds;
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
        yield return AreaManager.EnterArea(destination.AreaName, destination.DestinationObject, TransitionType.None);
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
        yield return LandingDelayMs;
        Land();
        yield return camera.SetCamera(
            ViewFrom(follower, 0), LerpMode.Smooth, ZoomInSeconds, null, Easings.Functions.QuinticEaseOut, Easings.Functions.Linear);
    }
}
