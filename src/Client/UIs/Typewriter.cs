using System;
using System.Collections;
using Client.Dialogue;
using Client.FMOD.Banks.World.sfx.World;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.UIs;

/// <summary>Lets a text appear letter by letter: in step with a voice, or ticking by itself.</summary>
public static class Typewriter
{
    public const int CoolUiBtnSoundTimeMs = 50;
    public const int CoolUiBtn2SoundTimeMs = 100;

    /// <summary>The positions that the typing goes through; those of a picture are silent.</summary>
    public static string Counted(string formattedText) =>
        DialogueHud.TrimFormattedTextOfGlyColourTags(formattedText.Replace(TargetPhrase.ImageMarker, "   "));

    /// <summary>Types so many characters in so many seconds.</summary>
    public static IEnumerator Along(RichText field, int length, float seconds)
    {
        for (var passed = 0f; passed < seconds; passed += Tech.Flow.Transient.DeltaTimeSeconds)
        {
            field.VisibleCharacters = (int)(passed / seconds * length);
            yield return null;
        }
    }

    public static IEnumerator Ticking(RichText field, string counted, Scope scope)
    {
        var wait = 0;
        for (var i = 0; i < counted.Length; i++)
        {
            field.VisibleCharacters = i;
            if (counted[i] != ' ')
            {
                var endsSentence = counted[i] is '!' or '?' || counted[i] == '.' && !counted.AsSpan(i).StartsWith("..");
                wait = endsSentence ? CoolUiBtn2SoundTimeMs : CoolUiBtnSoundTimeMs;
                FMODEvent.PlayOneShot(scope, endsSentence ? _Misc_.TypingEnd : _Misc_.Typing);
            }

            yield return wait;
        }
    }
}
