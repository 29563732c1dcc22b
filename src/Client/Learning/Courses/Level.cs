using System;
using System.Collections.Generic;
using System.Linq;
using Client.Classroom.Curriculum;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Curriculum.Data.Utility;

namespace Client.TeacherPlatform.Levels;

/// <summary>A level of a course as the teacher sees it.</summary>
public sealed class Level : ISearchable
{
    /// <exception cref="FormatException">The id of the level, or of a lesson or sub-level in it, is not a GUID.</exception>
    public Level(CurriculumLevel curriculumLevel)
    {
        Id = Guid.Parse(curriculumLevel.ID.ToString() ?? "").ToString();
        Name = curriculumLevel.Name;
        DisplayName = curriculumLevel.DisplayName;
        BookGuideSummary = curriculumLevel.BookGuideSummary;
        CurriculumIcon = curriculumLevel.Icon;
        Lessons = [.. curriculumLevel.Lessons.Select(lesson => new ClassroomLesson(lesson, CurriculumIcon, DisplayName))];
        CurriculumSubLevels = [.. curriculumLevel.SubLevels.Select(static level => new Level(level))];
    }

    public DocumentID Id { get; }

    public string? DisplayName { get; }

    public string? Name { get; }

    public string? BookGuideSummary { get; }

    /// <summary>The address of the level's guide. Always null, because level documents have none.</summary>
    public string? GuideUrl { get; }

    public List<Level> CurriculumSubLevels { get; }

    public List<ClassroomLesson> Lessons { get; }

    public CurriculumIcon? CurriculumIcon { get; }

    public string? Key => DisplayName;

    public List<string?> SupplementaryTerms => [BookGuideSummary];

    public string? GetDisplayTitle() => DisplayName;

    /// <summary>Always false, because no level has a workbook at present.</summary>
    public bool HasWorkbook() => false;

    /// <summary>Loads the level's icon; the result is null if it has none.</summary>
    public Future<Sprite?> LoadThumbnail(Scope scope)
    {
        var sprite = scope.NewFuture<Sprite?>();
        if (CurriculumIcon == null)
            sprite.SetValue(null);
        else
            CurriculumAssetMap.LoadAssetsAsync<CurriculumIconAssetMapping, IconAssets>(CurriculumIcon.ID, scope, icon => sprite.SetValue(icon.Sprite));
        return sprite;
    }

    public override bool Equals(object? other) => other is Level level && level.Name == Name && level.Id == Id;

    public override int GetHashCode() => HashCode.Combine(Id, Name);

    public override string ToString() => $"{DisplayName} - {GetType().FullName}";
}
