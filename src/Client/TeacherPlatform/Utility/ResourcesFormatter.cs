using System;
using System.Collections.Generic;

namespace Client.TeacherPlatform.Utility;

/// <summary>Puts the cards of a lesson in the places where its activities only say "flashcards".</summary>
public static class ResourcesFormatter
{
    private static readonly string[] FlashcardKeys = ["@Flashcards", "@FlashCards", "Flashcards", "FlashCards"];
    private static readonly string[] PhonicsCardKeys = ["@Phonicscards", "@PhonicsCards", "Phonicscards", "PhonicsCards"];

    public static string GetActivityResourcesForLevel(ClassroomLesson? lesson, ClassroomActivity activity, string separator)
    {
        // Materials are split at commas, and a key behind one begins with a blank.
        var materials = (activity.Materials ?? []).ConvertAll(static material => material.Trim());
        for (var i = 0; i < materials.Count; i++)
        {
            Fill(materials, i, FlashcardKeys, lesson?.GetFlashcards());
            Fill(materials, i, PhonicsCardKeys, lesson?.GetPhonicCards());
        }

        return string.Join(separator, materials);
    }

    private static void Fill(List<string> materials, int index, string[] keys, string? cards)
    {
        if (Array.Find(keys, materials.Contains) is { } key)
            materials[index] = materials[index].Replace(key, cards);
    }
}
