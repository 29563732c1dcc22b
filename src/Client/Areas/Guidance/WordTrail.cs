using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Tech.General;
using static Client.Areas.Guidance.BreadCrumbPhysical;

namespace Client.Areas.Guidance;

/// <summary>Places the letters of a word along the trail, followed by its picture, again and again.</summary>
/// <param name="letters">The graphemes with their sounds, in spelling order.</param>
/// <param name="wordSound">The recording of the word, which is played by the picture crumbs.</param>
public sealed class WordTrail(IReadOnlyList<(string Text, AudioClip? Sound)> letters, AudioClip? wordSound)
{
    /// <summary>The distance, in crumbs, between two crumbs that are more than a dot.</summary>
    public const int LetterFrequency = 5;

    // The ranges of the random colours. The hue goes round the colour circle in six sectors.
    private const float HueSectors = 6;
    private const float MinSaturation = 0.7f;
    private const float MaxSaturation = 0.9f;
    private const float MinBrightness = 0.8f;
    private const float MaxBrightness = 0.9f;

    /// <summary>The index of the letter to place next. Crumbs are placed from the destination towards the player, so it counts down.</summary>
    private int _nextLetter = letters.Count - 1;

    /// <summary>Sets the next letter to the one that comes before the letters on the trail.</summary>
    public void ContinueAfter(int lettersOnTrail) => _nextLetter = letters.Count - 1 - lettersOnTrail % letters.Count;

    /// <summary>Places the word on new crumbs as many times as it fits completely. The crumbs that remain, nearest the destination, stay dots.</summary>
    /// <remarks>
    /// Of the new crumbs that are more than a dot, the one nearest the destination is always a picture, even if they continue a word that is partly on the
    /// trail.
    /// </remarks>
    /// <param name="crumbs">From the destination to the player.</param>
    public void Lay(ReadOnlySpan<BreadCrumbs.Crumb> crumbs)
    {
        var messageLength = (letters.Count + 1) * LetterFrequency;
        // From the destination, a word begins with its picture and ends with its first letter.
        var isPictureNext = true;
        for (var i = crumbs.Length % messageLength; i < crumbs.Length; i += LetterFrequency)
        {
            var crumb = crumbs[i];
            crumb.Color = RandomBrightColour();
            if (isPictureNext)
            {
                crumb.Type = CrumbType.Icon;
                crumb.AudioClip = wordSound;
                isPictureNext = false;
                continue;
            }

            crumb.Type = CrumbType.Phoneme;
            crumb.Text = letters[_nextLetter].Text;
            crumb.AudioClip = letters[_nextLetter].Sound;
            isPictureNext = _nextLetter == 0;
            _nextLetter = (isPictureNext ? letters.Count : _nextLetter) - 1;
        }
    }

    private static Color RandomBrightColour()
    {
        var hue = Rand.NextFloat(HueSectors);
        var saturation = Rand.NextFloat(MinSaturation, MaxSaturation);
        var value = Rand.NextFloat(MinBrightness, MaxBrightness);
        var pure = Vector3.Clamp(new Vector3(MathF.Abs(hue - 3) - 1, 2 - MathF.Abs(hue - 2), 2 - MathF.Abs(hue - 4)), Vector3.Zero, Vector3.One);
        return new Vector4(Vector3.Lerp(Vector3.One, pure, saturation) * value, 1);
    }
}
