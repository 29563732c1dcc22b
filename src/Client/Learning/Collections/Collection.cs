/*
 * Gives each collection its own bit, so that one value can hold a set of them.
 */
using System;

namespace Client.TeacherPlatform;

/// <summary>The collections of the curriculum; each edition loads its own.</summary>
[Flags]
public enum Collection
{
    Lessons = 1 << 0,
    DataSources = 1 << 1,
    Activities = 1 << 2,
    Levels = 1 << 3,
    Courses = 1 << 4,
    Sentences = 1 << 5,
    Icons = 1 << 6,
    Library = 1 << 7,
    LibraryCategories = 1 << 8,
    LibraryResourceEntries = 1 << 9,
    Graphemes = 1 << 10,
    Phonemes = 1 << 11,
    Words = 1 << 12,
    Structures = 1 << 13,
    Questions = 1 << 14,
    ClozeStructures = 1 << 15,
    ProgressionLevels = 1 << 16,
    Phonics = 1 << 17,
    /// <summary>
    /// Classroom takes its range from this bit: (1 &lt;&lt; 19) - 1 covers bits 0 to 18. A
    /// collection with a higher bit would be left out of it.
    /// </summary>
    Exclusions = 1 << 18,

    /// <summary>Every collection except for <see cref="ProgressionLevels"/>.</summary>
    Classroom = (Exclusions << 1) - 1 - ProgressionLevels,

    GameWorld = DataSources | Activities | Sentences | Icons | Graphemes | Phonemes | Words | Structures | Questions | ClozeStructures
        | ProgressionLevels | Phonics | Exclusions,
    /// <summary>
    /// Sets bits 0 to 30, including those that no collection uses.
    /// </summary>
    All = int.MaxValue,
}
