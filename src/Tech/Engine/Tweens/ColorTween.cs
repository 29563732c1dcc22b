using System;
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>Fades to "color". The arguments "r", "g", "b" and "alpha" (also called "amount" or "a") replace single channels.</summary>
/// <remarks>Without "color" the other channels keep their current value. "namedcolorvalue" selects the material's colour property.</remarks>
internal sealed class ColorTween(Glidex tween) : TweenKind(tween)
{
    /// <summary>The argument that holds the original colours, one for each target.</summary>
    public const string FormerColors = "formercolors";

    private readonly ColorTargets _targets = TargetsOf(tween.Target, tween.Arguments);
    private Color[] _start = [];
    private Color[] _end = [];
    private Color[] _current = [];

    public static ColorTargets TargetsOf(SceneObject sceneObject, TweenArguments arguments) => new(
        sceneObject, arguments.Member("namedcolorvalue", Glidex.Defaults.namedColorValue, "namedcolorvalue").ToString());

    /// <summary>Returns the colours with the arguments applied.</summary>
    public static Color[] Changed(Color[] colors, TweenArguments arguments) => Array.ConvertAll(colors, color =>
    {
        color = (Color?)arguments.Value("color") ?? color;
        return new Color(
            arguments.Number("r") ?? color.R,
            arguments.Number("g") ?? color.G,
            arguments.Number("b") ?? color.B,
            arguments.Number("alpha") ?? arguments.Number("amount") ?? arguments.Number("a") ?? color.A);
    });

    public override void Begin()
    {
        _start = _targets.Read();
        _end = (Color[]?)Arguments.Value(FormerColors) ?? Changed(_start, Arguments);
        _current = new Color[_start.Length];
    }

    public override void Apply()
    {
        for (var i = 0; i < _current.Length; i++)
        {
            _current[i] = new Color(
                Tween.Between(_start[i].R, _end[i].R),
                Tween.Between(_start[i].G, _end[i].G),
                Tween.Between(_start[i].B, _end[i].B),
                Tween.Between(_start[i].A, _end[i].A));
        }

        _targets.Write(_current);
    }
}
