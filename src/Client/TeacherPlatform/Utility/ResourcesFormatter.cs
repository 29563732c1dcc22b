using System;
using System.Collections.Generic;

namespace Client.TeacherPlatform.Utility;

/// <summary>Lists the materials of an activity, with the lesson's own cards in place of general entries such as "Flashcards".</summary>
public static class ResourcesFormatter
{
    private static readonly string[] FlashcardKeys = ["@Flashcards", "@FlashCards", "Flashcards", "FlashCards"];
    private static readonly string[] PhonicsCardKeys = ["@Phonicscards", "@PhonicsCards", "Phonicscards", "PhonicsCards"];

    public static string GetActivityResourcesForLevel(ClassroomLesson? lesson, ClassroomActivity activity, string separator)
    {
        // The materials were split at commas, so they may begin with a space.
        var materials = (activity.Materials ?? []).ConvertAll(static material => material.Trim());
        for (var i = 0; i < materials.Count; i++)
        {
            ReplaceKey(materials, i, FlashcardKeys, lesson?.GetFlashcards());
            ReplaceKey(materials, i, PhonicsCardKeys, lesson?.GetPhonicCards());
        }

        return string.Join(separator, materials);
    }

    /// <summary>Replaces a key in an entry by the lesson's cards. A key counts only if some entry consists of it alone.</summary>
    private static void ReplaceKey(List<string> materials, int index, string[] keys, string? cards)
    {
        if (Array.Find(keys, materials.Contains) is { } key)
            materials[index] = materials[index].Replace(key, cards);
    }
}
