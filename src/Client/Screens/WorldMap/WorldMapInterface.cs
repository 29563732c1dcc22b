using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Assets.Screens.Common_;
using Client.Layouts.Screens.Common.WorldMap;
using Client.Physicals;
using Client.Screens.Fitting;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Screens.WorldMap;

/// <summary>The UI of the world map. The first tap enlarges a place, and the second one selects a destination in it.</summary>
public sealed partial class WorldMapInterface(Scope scope) : Physical(scope)
{
    private const float CloseUpObjectScale = 1.5f;
    private const float CloseUpTweenSeconds = 0.5f;
    private const float ShrinkTweenSeconds = 0.25f;
    private const float MapTweenSeconds = 0.375f;

    /// <summary>The relative size from which the map grows when it opens.</summary>
    private const float OpeningScale = 0.9f;

    private const float MapMagnifyScale = 1.2f;
    private const float MapMagnifyScaleFurther = 1.5f;

    /// <summary>The greatest distance by which the map moves to bring a place closer to the centre, relative to the size that enlarging it adds.</summary>
    private const float MapPositionLocationScale = 0.3f;

    /// <summary>The time that an animator needs to reset its object.</summary>
    private const int AnimatorResetMilliseconds = 24;

    private const int DismissDelayMilliseconds = 200;
    private const int PortraitPixels = 128;

    private readonly List<UiHit> _hits = [];
    private WorldMapLayout _layout = null!;
    private Dictionary<Place, SceneObject> _locations = [];
    private Dictionary<Place, List<Link>> _links = [];
    private Dictionary<Place, List<SceneObject>> _playerMarkerLocations = [];
    private SceneObject? _selectedLocation;

    /// <summary>Whether the latest press has enlarged a place. It must not choose a destination there, too.</summary>
    private bool _hasPressEnlarged;

    private SceneObject _playerMarker = null!;
    private Vector3 _mapInitialScale;
    private Vector3 _locationInitialScale;
    private Vector2 _mapSize;
    private Vector2 _minCoordinate;
    private Vector2 _maxCoordinate;

    /// <summary>Raised with the selected destination, or with the current location and true if the map is only closed.</summary>
    public event Action<MapLocation?, bool>? GoTo;

    /// <summary>The places on the map that can be enlarged.</summary>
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

    /// <summary>The player's location on the map, or null in an area that is not on the map.</summary>
    public MapLocation? AvatarCurrentLocation { get; set; }

    public override object PrefabKey => Assets.Screens.Common.WorldMap;

    public override bool CanvasObject => true;

    private SceneObject Map => _layout.MapSceneObject;

    public void HandleInput()
    {
        if (!VelmontInput.GetMouseButtonDown(0))
            return;
        _hasPressEnlarged = false;
        _hits.Clear();
        GameCanvas.GraphicRayCaster.CollectHits(VelmontInput.mousePosition, _hits);
        if (IsOnSelectedLink(_hits))
            return;
        if (FindOtherPlace(_hits) is { } place)
        {
            CloseUpTo(place);
            _hasPressEnlarged = true;
            return;
        }

        if (_selectedLocation != null && _hits.Exists(hit => hit.SceneObject == _selectedLocation))
            return;
        NewScheduleOnce(DismissDelayMilliseconds, () => Dismiss(resetAnim: true));
    }

    /// <summary>Enlarges a place and enables its links. The links of all other places are disabled.</summary>
    public void CloseUpTo(Place place)
    {
        foreach (var (other, links) in _links)
        {
            var isSelected = other == place;
            foreach (var link in links)
            {
                link.Image.TakesPointer = isSelected;
                if (link.SceneObject.Get<Animator>() is { } animator)
                    SetLinkAnimated(link, animator, isSelected);
            }

            MagnifyLocaiton(_locations[other], isSelected, links.ConvertAll(static link => link.Button));
        }

        MagnifyMap(_locations[place], further: false);
    }

    /// <summary>Returns to the view of the whole map.</summary>
    /// <param name="resetAnim">Whether to reset the links' objects to their state before the animation.</param>
    public void Dismiss(bool resetAnim)
    {
        foreach (var link in _links.Values.SelectMany(static links => links))
        {
            link.Image.TakesPointer = false;
            if (link.SceneObject.Get<Animator>() is not { } animator)
                continue;
            if (resetAnim)
                SetLinkAnimated(link, animator, isAnimated: false);
            else
                animator.Enabled = false;
        }

        MagnifyMap(null, further: false);
        if (_selectedLocation == null)
            return;
        MagnifyLocaiton(_selectedLocation, magnify: false, [.. _links.Values.SelectMany(static links => links).Select(static link => link.Button)]);
        _selectedLocation = null;
    }

    /// <summary>Enlarges a place and then enables its buttons, or disables them and shrinks the place again.</summary>
    public void MagnifyLocaiton(SceneObject location, bool magnify, List<UiButton> buttons)
    {
        if (magnify)
        {
            _selectedLocation = location;
            location.Transform.MoveToLast();
            Glidex.ScaleTo(location, _locationInitialScale * CloseUpObjectScale, CloseUpTweenSeconds, Glidex.EaseType.easeOutBounce).Deleted +=
                _ => buttons.ForEach(static button => button.Interactable = true);
            return;
        }

        buttons.ForEach(static button => button.Interactable = false);
        if (location.Transform.LocalScale != Vector3.One)
            Glidex.ScaleTo(location, _locationInitialScale, ShrinkTweenSeconds, Glidex.EaseType.linear);
    }

    /// <summary>Enlarges the map and brings a place closer to the centre of the screen, or returns to the whole map.</summary>
    /// <param name="location">The place, or null for the whole map.</param>
    /// <param name="further">Whether to enlarge the map further, because a destination has been selected.</param>
    public void MagnifyMap(SceneObject? location, bool further)
    {
        var scale = 1f;
        var position = Vector3.Zero;
        if (location != null)
        {
            scale = further ? MapMagnifyScaleFurther : MapMagnifyScale;
            position = GetMapPositionToMakeTheCameraLookCloserTo(location);
        }

        if (location != null || Map.Transform.LocalScale != _mapInitialScale)
            Glidex.ScaleTo(Map, _mapInitialScale * scale, MapTweenSeconds, Glidex.EaseType.linear);
        if (Map.Transform.LocalPosition != position)
            Glidex.MoveTo(Map, position, MapTweenSeconds, Glidex.EaseType.linear, isLocal: true);
    }

    /// <summary>Returns the position of the enlarged map that brings a place closer to the centre of the screen.</summary>
    public Vector3 GetMapPositionToMakeTheCameraLookCloserTo(SceneObject location)
    {
        var growth = _mapInitialScale * MapMagnifyScale - Vector3.One;
        var place = location.Transform.LocalPosition;
        var x = OffsetFor(place.X, _minCoordinate.X, _maxCoordinate.X, _mapSize.X * growth.X);
        var y = OffsetFor(place.Y, _minCoordinate.Y, _maxCoordinate.Y, _mapSize.Y * growth.Y);
        return new Vector3(x, y, 0);

        static float OffsetFor(float coordinate, float min, float max, float extraSize) => coordinate switch
        {
            0 => 0,
            < 0 => extraSize * (coordinate / min) * MapPositionLocationScale,
            _ => extraSize * (coordinate / max) * -MapPositionLocationScale,
        };
    }

    /// <summary>Shows the player's marker at the current location, or hides it.</summary>
    public void DisplayPlayerIconLocation(bool enabled)
    {
        var current = enabled ? WorldMapScreen.DetermineCurrentLocation() : null;
        _playerMarker.Active = current != null;
        foreach (var (place, markers) in _playerMarkerLocations)
        {
            foreach (var (index, marker) in markers.Index())
            {
                marker.Active = current == new MapLocation(place, index);
                if (marker.Active)
                    _playerMarker.Transform.ResetLocalTransform(marker.Transform);
            }
        }
    }

    /// <summary>Measures the map and the area that its places cover.</summary>
    public void GatherCoordinates()
    {
        _mapSize = _layout.MapRectTransform.Size;
        _minCoordinate = Vector2.Zero;
        _maxCoordinate = Vector2.Zero;
        foreach (var location in _locations.Values)
        {
            var place = location.Transform.LocalPosition.AsVector2();
            _minCoordinate = Vector2.Min(_minCoordinate, place);
            _maxCoordinate = Vector2.Max(_maxCoordinate, place);
        }
    }

    /// <summary>Shows or hides the particles or the picture that highlight an object that can be tapped.</summary>
    public void SetActiveChildParticle(SceneObject sceneObject, bool active)
    {
        if (sceneObject.Find("Particle") is not { } particle)
            return;
        if (particle.Get<ParticleSystem>() is not { } system)
        {
            particle.Active = active;
            return;
        }

        system.Loop = active;
        if (active)
            system.Play();
    }

    protected override IEnumerator LoadInternalPost()
    {
        var key = GameWorldRuntime.Player.Data.Gender == Gender.Boy ? WorldMapIcons.BoyMarker : WorldMapIcons.GirlMarker;
        yield return LoadAsync<ObjectTemplate>(key);
        _playerMarker = Scope.Instantiate(key);
        _playerMarker.Active = false;
        // While the avatar lies in bed or sits in a toy car, its face can't be rendered, and the marker shows a star.
        if (!GameWorldRuntime.Player.Controller.IsInteractingWithNewInteractiveObject)
            ShowPortrait(GameWorldRuntime.Player);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new WorldMapLayout(SceneObject);
        Map.Active = true;
        _mapInitialScale = Map.Transform.LocalScale;
        Map.Transform.LocalScale = _mapInitialScale * OpeningScale;
        _layout.ExitButton.Clicked += () => GoTo?.Invoke(AvatarCurrentLocation, true);
        _locations = BindLocations(_layout);
        _links = BindLinks(_layout);
        _playerMarkerLocations = BindPlayerMarkers(_layout);
        _locationInitialScale = _layout.BedroomSceneObject.Transform.LocalScale;
        DisplayPlayerIconLocation(true);
        foreach (var (place, links) in _links)
        {
            foreach (var (index, link) in links.Index())
                link.Button.Clicked += () => Choose(new MapLocation(place, index));
        }

        GatherCoordinates();
        PlaceLocationMarker();
        // Also lets the map grow to its full size.
        Dismiss(resetAnim: false);
    }

    /// <summary>Whether the first hit is a link of the selected place. Its button then handles the tap, even if another place lies below it.</summary>
    private bool IsOnSelectedLink(List<UiHit> hits) =>
        _selectedLocation != null && hits.Count > 0 && hits[0].SceneObject.Transform.Parent == _selectedLocation.Transform;

    /// <summary>Finds the first place under the pointer that is not selected yet.</summary>
    private Place? FindOtherPlace(List<UiHit> hits)
    {
        foreach (var hit in hits)
        {
            foreach (var (place, location) in _locations)
            {
                if (hit.SceneObject == location && location != _selectedLocation)
                    return place;
            }
        }

        return null;
    }

    private void ShowPortrait(Student player)
    {
        var texture = new ManagedRenderTexture(Scope, PortraitPixels, PortraitPixels, depth: 24).RenderTexture!;
        AvatarPortrait.Render(player, texture);
        var portrait = _playerMarker.Require("Portrait");
        portrait.Require("Photo").Get<UiPicture>()!.Texture = texture;
        portrait.Active = true;
    }

    private void Choose(MapLocation location)
    {
        if (_hasPressEnlarged)
            return;
        MagnifyMap(_locations[location.Place], further: true);
        GoTo?.Invoke(location, false);
    }

    private void PlaceLocationMarker()
    {
        var marker = _layout.MarkerRectTransform;
        if (AvatarCurrentLocation is var (place, index) && index < _links[place].Count)
        {
            marker.Transform.SetParent(_links[place][index].Button.Transform);
            marker.Transform.LocalPosition = Vector3.Zero;
        }
        else
        {
            marker.SceneObject.Active = false;
        }
    }

    private void SetLinkAnimated(Link link, Animator animator, bool isAnimated)
    {
        if (!isAnimated)
            animator.Rebind();
        NewScheduleOnce(AnimatorResetMilliseconds, () =>
        {
            SetActiveChildParticle(link.SceneObject, isAnimated);
            animator.Enabled = isAnimated;
        });
    }
}
