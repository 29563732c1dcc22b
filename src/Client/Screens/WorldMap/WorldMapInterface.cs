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
using Tech.Flow;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Screens.WorldMap;

/// <summary>The map itself. A first tap makes a place large, and a second one chooses a spot in it.</summary>
public sealed partial class WorldMapInterface(Scope scope) : Physical(scope)
{
    private const float CloseUpObjectScale = 1.5f;
    private const float CloseUpTweenDuration = 0.5f;
    private const float MapMagnifyScale = 1.2f;
    private const float MapMagnifyScaleFurther = 1.5f;

    /// <summary>The share of the magnified map's extra size by which the map slides.</summary>
    private const float MapPositionLocationScale = 0.3f;

    /// <summary>The time until a reset animator has put its object back.</summary>
    private const int AnimatorResetMilliseconds = 24;

    private const int DismissDelayMilliseconds = 200;
    private const int PortraitPixels = 128;

    private readonly List<UiHit> _hits = [];
    private WorldMapLayout _layout = null!;
    private Dictionary<Place, SceneObject> _locations = [];
    private Dictionary<Place, List<Link>> _links = [];
    private Dictionary<Place, List<SceneObject>> _playerMarkerLocations = [];
    private SceneObject? _selectedLocation;
    private Transient? _dismissal;
    private SceneObject _playerMarker = null!;
    private Vector3 _mapInitialScale;
    private Vector3 _locationInitialScale;
    private Vector2 _mapSize;
    private Vector2 _minCoordinate;
    private Vector2 _maxCoordinate;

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
        // A touch on one of the selected place's links is the button's, even where a neighbour lies below.
        if (_hits is [var first, ..] && _selectedLocation != null && first.SceneObject.Transform.Parent == _selectedLocation.Transform)
            return;
        foreach (var hit in _hits)
        {
            foreach (var (place, location) in _locations)
            {
                if (hit.SceneObject != location || location == _selectedLocation)
                    continue;
                CloseUpTo(place);
                return;
            }
        }

        if (_selectedLocation != null && _hits.Exists(hit => hit.SceneObject == _selectedLocation))
            return;
        _dismissal?.Delete();
        _dismissal = NewScheduleOnce(DismissDelayMilliseconds, () => Dismiss(resetAnim: true));
    }

    /// <summary>Makes a place large and wakes its links. All others go back to sleep.</summary>
    public void CloseUpTo(Place place)
    {
        // A first tap beside the place may have begun to close it, and a quick second tap has now hit it.
        _dismissal?.Delete();
        foreach (var (other, links) in _links)
        {
            var isSelected = other == place;
            foreach (var link in links)
            {
                link.Image.TakesPointer = isSelected;
                if (link.SceneObject.Get<Animator>() is { } animator)
                    Wake(link, animator, isSelected);
            }

            MagnifyLocaiton(_locations[other], isSelected, links.ConvertAll(static link => link.Button));
        }

        MagnifyMap(_locations[place], further: false);
    }

    /// <summary>Goes back to the whole map.</summary>
    /// <param name="resetAnim">Whether the links' objects return to how they stood before their animation.</param>
    public void Dismiss(bool resetAnim)
    {
        foreach (var link in _links.Values.SelectMany(static links => links))
        {
            link.Image.TakesPointer = false;
            if (link.SceneObject.Get<Animator>() is not { } animator)
                continue;
            if (resetAnim)
                Wake(link, animator, isAwake: false);
            else
                animator.Enabled = false;
        }

        MagnifyMap(null, further: false);
        if (_selectedLocation == null)
            return;
        MagnifyLocaiton(_selectedLocation, magnify: false, [.. _links.Values.SelectMany(static links => links).Select(static link => link.Button)]);
        _selectedLocation = null;
    }

    /// <summary>Makes a place large, after which its buttons work, or small again, and its buttons stop working at once.</summary>
    public void MagnifyLocaiton(SceneObject location, bool magnify, List<UiButton> buttons)
    {
        if (magnify)
        {
            _selectedLocation = location;
            location.Transform.MoveToLast();
            Glidex.ScaleTo(location, _locationInitialScale * CloseUpObjectScale, CloseUpTweenDuration, Glidex.EaseType.easeOutBounce).Deleted += _ =>
            {
                // The next choice ends the tween too.
                if (_selectedLocation == location)
                    buttons.ForEach(static button => button.Interactable = true);
            };
            return;
        }

        buttons.ForEach(static button => button.Interactable = false);
        if (location.Transform.LocalScale != Vector3.One)
            Glidex.ScaleTo(location, _locationInitialScale, CloseUpTweenDuration * 0.5f, Glidex.EaseType.linear);
    }

    /// <param name="location">The place to move towards; null shows the whole map.</param>
    /// <param name="further">Whether the place has been chosen.</param>
    public void MagnifyMap(SceneObject? location, bool further)
    {
        const float Duration = CloseUpTweenDuration * 0.75f;
        var scale = location == null ? 1 : further ? MapMagnifyScaleFurther : MapMagnifyScale;
        var position = location == null ? Vector3.Zero : GetMapPositionToMakeTheCameraLookCloserTo(location);
        if (location != null || Map.Transform.LocalScale != _mapInitialScale)
            Glidex.ScaleTo(Map, _mapInitialScale * scale, Duration, Glidex.EaseType.linear);
        if (Map.Transform.LocalPosition != position)
            Glidex.MoveTo(Map, position, Duration, Glidex.EaseType.linear, isLocal: true);
    }

    /// <summary>The farther out a place lies, the more the map slides the other way.</summary>
    public Vector3 GetMapPositionToMakeTheCameraLookCloserTo(SceneObject location)
    {
        var growth = _mapInitialScale * MapMagnifyScale - Vector3.One;
        var place = location.Transform.LocalPosition;
        var x = Slide(place.X, _minCoordinate.X, _maxCoordinate.X, _mapSize.X * growth.X);
        var y = Slide(place.Y, _minCoordinate.Y, _maxCoordinate.Y, _mapSize.Y * growth.Y);
        return new Vector3(x, y, 0);

        static float Slide(float place, float least, float most, float extent) => place switch
        {
            0 => 0,
            < 0 => extent * (place / least) * MapPositionLocationScale,
            _ => extent * (place / most) * -MapPositionLocationScale,
        };
    }

    /// <summary>Shows the child's figure at the spot where she is, or hides it.</summary>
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

    /// <summary>Measures the map and how far its places lie apart.</summary>
    public void GatherCoordinates()
    {
        _mapSize = _layout.MapRectTransform.Size;
        _minCoordinate = _maxCoordinate = Vector2.Zero;
        foreach (var location in _locations.Values)
        {
            var place = location.Transform.LocalPosition.AsVector2();
            _minCoordinate = Vector2.Min(_minCoordinate, place);
            _maxCoordinate = Vector2.Max(_maxCoordinate, place);
        }
    }

    /// <summary>Starts or ends what surrounds an object that can be tapped: particles, or a picture.</summary>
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
        // Somebody who lies in bed or sits in a toy car has no face to photograph; the marker then keeps its drawn one.
        if (!GameWorldRuntime.Player.Controller.IsInteractingWithNewInteractiveObject)
            ShowOwnFace(GameWorldRuntime.Player);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new WorldMapLayout(SceneObject);
        Map.Active = true;
        _mapInitialScale = Map.Transform.LocalScale;
        Map.Transform.LocalScale = _mapInitialScale * 0.9f;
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
        Dismiss(resetAnim: false);
    }

    private void ShowOwnFace(Student player)
    {
        var photo = new ManagedRenderTexture(Scope, PortraitPixels, PortraitPixels, 24).RenderTexture!;
        AvatarPortrait.Photograph(player, photo);
        var portrait = _playerMarker.Find("Portrait")!;
        portrait.Find("Photo")!.Get<UiPicture>()!.Texture = photo;
        portrait.Active = true;
    }

    private void Choose(MapLocation location)
    {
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

    private void Wake(Link link, Animator animator, bool isAwake)
    {
        if (!isAwake)
            animator.Rebind();
        NewScheduleOnce(AnimatorResetMilliseconds, () =>
        {
            SetActiveChildParticle(link.SceneObject, isAwake);
            animator.Enabled = isAwake;
        });
    }
}
