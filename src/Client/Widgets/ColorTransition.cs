using System;
using Client.TeacherPlatform.Utility;
using GameEngine;

namespace EngineWidgets;

/// <summary>The colours that a graphic has while its tab is off and while it is on.</summary>
[Serializable]
public sealed class ColorTransition
{
    public UiGraphic? TargetGraphic;
    public FontColour NormalColor;
    public FontColour SelectedColor;

    /// <summary>The length of the fade in seconds.</summary>
    public float FadeDuration = 0.1f;
}
