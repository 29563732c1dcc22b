/*
 * Builds a lesson from its document. Initialize copies the name and id, picks the current text of
 * each localized field, and passes entries with a valid activity to Add, which has
 * LessonEntryLoader build them. An entry that throws is logged and left out, so a lesson can have
 * fewer entries than its document.
 */
using System;
using System.Collections.Generic;
using Tech.General;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Classroom.Curriculum;

/// <summary>A lesson with its activities and materials. Its texts are in the UI language that was active when it was created.</summary>
public sealed class CurriculumLesson : CurriculumObject
{
    public List<CurriculumLessonEntry> LessonEntries { get; set; } = [];

    public string? DisplayName { get; set; }

    /// <summary>The title with the level's name first: "On the farm - Lesson 2".</summary>
    public string? FullDisplayName { get; set; }

    public string? LanguageFocus { get; set; }

    public string? Materials { get; set; }

    public string? StoryInstructions { get; set; }

    public string? LessonObjective { get; set; }

    public void Initialize(LessonDocument document)
    {
        // Name and ID are set before the entries are built, because Add puts them in its error
        // message.
        Name = document.Name;
        ID = document.ID;
        DisplayName = document.DisplayName.Current();
        FullDisplayName = document.FullDisplayName.Current();
        LanguageFocus = document.LanguageFocus.Current();
        Materials = document.Materials.Current();
        StoryInstructions = document.StoryInstructions.Current();
        LessonObjective = document.LessonObjective.Current();
        // Starts a new list, so that initializing again does not append the entries twice.
        LessonEntries = [];
        foreach (var entry in document.LessonEntries ?? [])
        {
            // A null entry or activity makes the chain null, which is not true, so it is skipped
            // without a log message.
            if (entry?.Activity?.IsValid() == true)
                Add(entry);
        }
    }

    private void Add(LessonEntry entry)
    {
        try
        {
            LessonEntries.Add(LessonEntryLoader.GetCurriculumLessonEntry(entry));
        }
        catch (Exception e)
        {
            Log.Error($"Failed to generate curriculumLessonEntry for {Name}({ID}) due to: \n{e}");
        }
    }
}
