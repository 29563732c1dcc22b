using System;
using System.Collections.Generic;
using Client.FMOD;
using GameEngine;

namespace Client.Screens.Fitting;

/// <summary>A row of colour swatches, one of which is selected. Each swatch can represent an equal part of a scale from 0 to 1.</summary>
public sealed class SwatchRow
{
    public SwatchRow(SceneObject firstSwatch, Func<SwatchRow, int, Color> colourOf)
    {
        Toggles = firstSwatch.Transform.Parent!.SceneObject.GetBelow<UiToggle>();
        Sounds = Toggles.ConvertAll(static toggle => toggle.Get<WorldUISound>()!);
        for (var i = 0; i < Toggles.Count; i++)
        {
            var index = i;
            Toggles[i].Get<UiImage>()!.Color = colourOf(this, i);
            Toggles[i].Changed += isOn =>
            {
                if (isOn)
                    Chosen?.Invoke(index);
            };
        }
    }

    public event Action<int>? Chosen;

    public List<UiToggle> Toggles { get; }

    /// <summary>Not used at present.</summary>
    public List<WorldUISound> Sounds { get; }

    /// <summary>Returns the index of the swatch whose part of the scale contains a value.</summary>
    public int IndexOf(float value) => Math.Clamp((int)(value * Toggles.Count), 0, Toggles.Count - 1);

    /// <summary>Returns the value in the middle of a swatch's part of the scale.</summary>
    public float ValueOf(int index) => (index + 0.5f) / Toggles.Count;

    /// <summary>Selects a swatch without playing a sound. It raises <see cref="Chosen"/> like a tap, so call it before subscribing.</summary>
    public void Show(int index) => WorldUISound.SetSilently(Toggles[index], true);
}
