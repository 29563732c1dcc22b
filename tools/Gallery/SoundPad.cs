using System;
using System.Globalization;
using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A map of the ground around the listener, on which the sound can be dragged.</summary>
internal sealed class SoundPad
{
    /// <summary>The largest radius of the map in metres.</summary>
    private const float MaxRadius = 40;

    private const float Size = 220;

    private readonly UiImage _sound;
    private readonly UiText _label;
    private float _reach;
    private float _radius;

    public SoundPad(InterfaceStage stage, Transform parent, float x, float y)
    {
        var ground = stage.AddImage("Ground", x, y, Size, Size, InterfaceStage.Plate("#CFF0B8", (int)Size / 2 - 4), parent);
        ground.SceneObject.Add<PadDrag>().Moved = MoveTo;
        stage.AddImage("Listener", 0, 0, 44, 44, InterfaceStage.Face(), ground.Transform).TakesPointer = false;
        _sound = stage.AddImage("Sound", 0, 0, 30, 30, InterfaceStage.Plate("#E8637A", 15), ground.Transform);
        _sound.TakesPointer = false;
        _label = stage.AddText("", 0, -Size / 2 - 12, 300, 24, 16, ground.Transform);
        MoveTo(new Vector2(Size / 6, Size / 8));
    }

    /// <summary>Whether the sound has a position.</summary>
    public bool IsPlaced => _reach > 0;

    /// <summary>The position of the sound in metres, relative to the listener, who looks along z.</summary>
    public Vector3 Place { get; private set; }

    /// <summary>Adjusts the map to a sound.</summary>
    /// <param name="reach">The distance in metres up to which the sound is audible; 0 for a sound without a position.</param>
    public void Show(float reach)
    {
        _reach = reach;
        _radius = Math.Min(reach, MaxRadius);
        _sound.SceneObject.Active = IsPlaced;
        MoveTo(_sound.UiRect.AnchoredPosition);
    }

    private void MoveTo(Vector2 point)
    {
        if (point.Length() > Size / 2)
            point *= Size / 2 / point.Length();
        _sound.UiRect.AnchoredPosition = point;
        Place = new Vector3(point.X, 0, point.Y) * (_radius * 2 / Size);
        _label.Text = IsPlaced ? string.Create(CultureInfo.InvariantCulture, $"{Place.Length():0.0} m away, silent from {_reach:0} m") : "heard everywhere";
    }

    /// <summary>Reports the position of a pressed pointer on the map.</summary>
    private sealed class PadDrag : ScriptComponent, IPointerDown, IDrag
    {
        public Action<Vector2>? Moved { get; set; }

        public void OnPointerDown(PointerEvent pointer) => Follow(pointer);

        public void OnDragBegin(PointerEvent pointer) => Follow(pointer);

        public void OnDrag(PointerEvent pointer) => Follow(pointer);

        public void OnDragEnd(PointerEvent pointer) => Follow(pointer);

        private void Follow(PointerEvent pointer)
        {
            if (SceneObject.Get<UiRect>()!.ScreenToLocal(pointer.Position, pointer.Camera) is { } point)
                Moved?.Invoke(point);
        }
    }
}
