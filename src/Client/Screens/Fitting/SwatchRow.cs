using System;
using System.Collections.Generic;
using Client.FMOD;
using GameEngine;

namespace Client.Screens.Fitting;

/// <summary>A row of colours of which one is chosen. Where they stand for a scale from 0 to 1, each has an equal band of it.</summary>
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

    public List<WorldUISound> Sounds { get; }

    /// <returns>The swatch whose band holds the value.</returns>
    public int IndexOf(float value) => Math.Clamp((int)(value * Toggles.Count), 0, Toggles.Count - 1);

    /// <returns>The centre of the swatch's band.</returns>
    public float ValueOf(int index) => (index + 0.5f) / Toggles.Count;

    /// <summary>Marks a swatch without a sound.</summary>
    public void Show(int index) => WorldUISound.SetSilently(Toggles[index], true);
}
