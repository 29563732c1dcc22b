using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Assets.Screens.Common_;
using Client.Layouts.Screens.Common.WorldMap;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Screens.WorldMap;

/// <summary>The map itself. A first tap makes a place large, a second one chooses it.</summary>
public sealed partial class WorldMapInterface(Scope scope) : Physical(scope)
{
    private const float CloseUpObjectScale = 1.5f;
    private const float CloseUpTweenDuration = 0.5f;
    private const float MapMagnifyScale = 1.2f;
    private const float MapMagnifyScaleFurther = 1.5f;
    private const float MapTweenDuration = 0.375f;

    /// <summary>By what share of its growth the map slides towards a place.</summary>
    private const float MapPositionLocationScale = 0.3f;

    private readonly List<UiHit> _hits = [];
    private WorldMapLayout _layout = null!;
    private Dictionary<Place, Location> _locations = [];
    private Location? _selectedLocation;
    private ObjectTemplate _playerMarker = null!;
    private Vector3 _mapInitialScale;
    private Vector3 _locationInitialScale;

    /// <summary>Raised with the choice, or with true when the child wants to stay where she is.</summary>
    public event Action<MapLocation?, bool>? GoTo;

    public enum Place
    {
        World_School,
        World_Garden,
        World_Farm,
        World_Treehouse,
        World_FencedMushroom,
        World_CaveFront,
        Bedroom,
        FormalGarden,
        MusicHall,
        Kitchen,
        Observatory,
        Pond,
        RobotStation,
    }

    public MapLocation? AvatarCurrentLocation { get; set; }

    public override object PrefabKey => Assets.Screens.Common.WorldMap;

    public override bool CanvasObject => true;

    private SceneObject Map => _layout.MapSceneObject;

    public void HandleInput()
    {
        if (!VelmontInput.GetMouseButtonDown(0))
            return;
        _hits.Clear();
        GameCanvas.GraphicRayCaster.HitsAt(VelmontInput.mousePosition, _hits);
        // The foremost place counts: a large one covers its neighbours.
        foreach (var hit in _hits)
        {
            foreach (var (place, location) in _locations)
            {
                if (hit.SceneObject != location.SceneObject && hit.SceneObject.Transform.Parent != location.SceneObject.Transform)
                    continue;
                if (location != _selectedLocation)
                    CloseUpTo(place);
                return;
            }
        }

        NewScheduleOnce(200, Dismiss);
    }

    public void CloseUpTo(Place place)
    {
        Select(_locations[place]);
        MagnifyMap(_selectedLocation, MapMagnifyScale);
    }

    /// <summary>Goes back to the whole map.</summary>
    public void Dismiss()
    {
        Select(null);
        MagnifyMap(null, 1);
    }

    protected override IEnumerator LoadInternalPost()
    {
        var key = GameWorldRuntime.Player.Data.Gender == Gender.Boy ? WorldMapIcons.BoyMarker : WorldMapIcons.GirlMarker;
        yield return Asset.LoadAsync<ObjectTemplate>(key, Scope, marker => _playerMarker = marker);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new WorldMapLayout(SceneObject);
        _locations = BindLocations(_layout);
        Map.Active = true;
        _mapInitialScale = Map.Transform.LocalScale;
        _locationInitialScale = _layout.BedroomSceneObject.Transform.LocalScale;
        Map.Transform.LocalScale *= 0.9f;
        _layout.ExitButton.Clicked += () => GoTo?.Invoke(AvatarCurrentLocation, true);
        foreach (var (place, location) in _locations)
            Connect(place, location);
        ShowWhereTheChildIs();
        Dismiss();
    }

    private static void Wake(Link link, bool isAwake)
    {
        link.Image.TakesPointer = isAwake;
        if (link.Button.Get<Animator>() is { } animator)
        {
            animator.Rebind();
            animator.Enabled = isAwake;
        }

        link.Button.SceneObject.Find("Particle")?.Active = isAwake;
    }

    private void Connect(Place place, Location location)
    {
        foreach (var (index, link) in location.Links.Index())
        {
            link.PlayerMarker.Active = false;
            Wake(link, false);
            link.Button.Clicked += () =>
            {
                MagnifyMap(location, MapMagnifyScaleFurther);
                GoTo?.Invoke(new MapLocation(place, index), false);
            };
        }
    }

    private void ShowWhereTheChildIs()
    {
        var marker = _layout.MarkerRectTransform;
        marker.SceneObject.Active = AvatarCurrentLocation != null;
        if (AvatarCurrentLocation is not var (place, index))
            return;
        var link = _locations[place].Links[index];
        link.PlayerMarker.Active = true;
        _playerMarker.Instantiate().Transform.SetParent(link.PlayerMarker.Transform, keepWorld: false);
        marker.Transform.SetParent(link.Button.Transform, keepWorld: false);
        marker.AnchoredPosition = Vector2.Zero;
    }

    private void Select(Location? location)
    {
        if (_selectedLocation is { } old)
        {
            Array.ForEach(old.Links, static link => Wake(link, false));
            Glidex.ScaleTo(old.SceneObject, _locationInitialScale, CloseUpTweenDuration / 2, Glidex.EaseType.linear);
        }

        _selectedLocation = location;
        if (location == null)
            return;
        location.SceneObject.Transform.MoveToLast();
        Glidex.ScaleTo(location.SceneObject, _locationInitialScale * CloseUpObjectScale, CloseUpTweenDuration, Glidex.EaseType.easeOutBounce);
        Array.ForEach(location.Links, static link => Wake(link, true));
    }

    private void MagnifyMap(Location? towards, float scale)
    {
        Glidex.ScaleTo(Map, _mapInitialScale * scale, MapTweenDuration, Glidex.EaseType.linear);
        Glidex.MoveTo(Map, towards == null ? Vector3.Zero : MapPositionFor(towards), MapTweenDuration, Glidex.EaseType.linear, isLocal: true);
    }

    /// <summary>The farther out a place lies, the more the map slides the other way.</summary>
    private Vector3 MapPositionFor(Location location)
    {
        var least = Vector3.Zero;
        var most = Vector3.Zero;
        foreach (var other in _locations.Values)
        {
            least = Vector3.Min(least, other.Position);
            most = Vector3.Max(most, other.Position);
        }
        var growth = new Vector3(_layout.MapRectTransform.Size, 0) * (_mapInitialScale * MapMagnifyScale - Vector3.One);
        return growth * -MapPositionLocationScale * new Vector3(Share(location.Position.X, least.X, most.X), Share(location.Position.Y, least.Y, most.Y), 0);

        static float Share(float place, float least, float most) => place == 0 ? 0 : place / (place < 0 ? -least : most);
    }
}
