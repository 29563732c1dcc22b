using System.Numerics;
using GameEngine;

namespace Client.Activities.Storybook2;

/// <summary>An invisible region of a spread, with the sound and the effect that a tap on it starts.</summary>
public sealed class Storybook2InteractableData
{
    public string Name = "New Storybook Interactable";

    /// <summary>The size applies only while both anchors lie in one point, as in a new record. The position is not used at present.</summary>
    public Rect Rect = new(0, 0, 75, 75);

    /// <summary>The lower left corner, as a fraction of the spread area.</summary>
    public Vector2 AnchorMin = new(0.5f);

    /// <summary>The upper right corner, as a fraction of the spread area.</summary>
    public Vector2 AnchorMax = new(0.5f);

    public AudioClip? AudioClip;

    /// <summary>The template of an effect, or null.</summary>
    public ObjectTemplate? SpecialFX;
}
