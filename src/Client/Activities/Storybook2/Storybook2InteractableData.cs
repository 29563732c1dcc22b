using System.Numerics;
using GameEngine;

namespace Client.Activities.Storybook2;

/// <summary>The authored place of one invisible region of a spread that can be tapped.</summary>
public sealed class Storybook2InteractableData
{
    public string Name = "New Storybook Interactable";

    /// <summary>The position and size in the authoring tool while both anchors lie in one point. Otherwise the anchors determine the place.</summary>
    public Rect Rect = new(0, 0, 75, 75);

    /// <summary>The lower left corner, as a fraction of the spread area.</summary>
    public Vector2 AnchorMin = new(0.5f);

    /// <summary>The upper right corner, as a fraction of the spread area.</summary>
    public Vector2 AnchorMax = new(0.5f);

    public AudioClip? AudioClip;

    /// <summary>The template of an effect, or null.</summary>
    public ObjectTemplate? SpecialFX;
}
