/*
 * Turns a fixed, ordered list of document IDs into level objects. Create passes each ID through
 * Find, so the curriculum has to be loaded before the call.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.TeacherPlatform;
using Velmont.Curriculum.Data.Objects;

namespace GameWorld.Progression.Core;

/// <summary>Builds the world's ten levels from the loaded curriculum.</summary>
public static class LevelsFactory
{
    /// <summary>
    /// The order here is the order of the returned levels.
    /// </summary>
    private static readonly string[] DocumentIds =
    [
        "74100bf0-1a8a-4d1e-92d2-d60f6422ae88", // Introductions
        "ba0273b2-525c-4e91-8e4d-fcd6161089d2", // A
        "13422053-a2a7-4ffc-a8af-66ee4f15005e", // B
        "5f6c50e6-432f-41a6-8fad-7f00406c51b4", // C
        "0b4d97d4-0ce3-42a0-87cc-66ba02d5f6a9", // D
        "f2d58278-437b-42de-b74b-7aab244b0f05", // E
        "17e2c87c-a0fc-47d2-bb88-2922cf1715bc", // F
        "a2920d2a-710c-46ba-a830-4d02638b3165", // G
        "413f135b-105a-4117-afa5-28a47d5e5bee", // H
        "e559cb4c-7e51-41ce-9514-04a4021cbc70", // I
    ];

    /// <summary>
    /// Each call looks the documents up again and returns a new list.
    /// </summary>
    public static List<ProgressionLevel> Create() => [.. DocumentIds.Select(static id => new ProgressionLevel(Find(id)))];

    /// <summary>
    /// A missing document throws, so Create returns all levels or none.
    /// </summary>
    private static ProgressionLevelData Find(string id) =>
        CollectionManager.CurriculumObjects.Find<ProgressionLevelData>(id)
            ?? throw new InvalidOperationException($"ProgressionLevelData of ID {id} could not be found!");
}
