using System;
using System.Collections;
using Client.Dialogue;
using Client.FMOD.Banks.World.sfx.World;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.UIs;

/// <summary>Shows a text letter by letter.</summary>
public static class Typewriter
{
    /// <summary>The time that a letter takes, with its sound.</summary>
    public const int CoolUiBtnSoundTimeMs = 50;

    /// <summary>The time that the last character of a sentence takes, with its own sound.</summary>
    public const int CoolUiBtn2SoundTimeMs = 100;

    /// <summary>
    /// Removes closing colour tags and those such as "&lt;#D3304F&gt;" from a text, and replaces each picture by spaces, which are typed silently.
    /// </summary>
    public static string GetTypedText(string formattedText) =>
        DialogueHud.TrimFormattedTextOfGlyColourTags(formattedText.Replace(TargetPhrase.ImageMarker, "   "));

    /// <summary>Types a number of characters evenly over a period, such as the length of a recording.</summary>
    public static IEnumerator TypeForSeconds(RichText field, int length, float seconds)
    {
        for (var passed = 0f; passed < seconds; passed += Tech.Flow.Transient.DeltaTimeSeconds)
        {
            field.VisibleCharacters = (int)(passed / seconds * length);
            yield return null;
        }
    }

    /// <summary>Types a text with a sound for each letter, and a pause after each sentence.</summary>
    public static IEnumerator TypeWithTicks(RichText field, string typedText, Scope scope)
    {
        var wait = 0;
        for (var i = 0; i < typedText.Length; i++)
        {
            field.VisibleCharacters = i;
            if (typedText[i] != ' ')
            {
                var endsSentence = typedText[i] is '!' or '?' || (typedText[i] == '.' && !typedText.AsSpan(i).StartsWith(".."));
                wait = endsSentence ? CoolUiBtn2SoundTimeMs : CoolUiBtnSoundTimeMs;
                FMODEvent.PlayOneShot(scope, endsSentence ? _Misc_.TypingEnd : _Misc_.Typing);
            }

            // A space takes as long as the character before it.
            yield return wait;
        }
    }
}
