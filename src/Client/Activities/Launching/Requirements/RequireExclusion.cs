using System.Collections.Generic;
using System.Linq;
using Client.Classroom.Curriculum;
using Client.TeacherPlatform;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Documents;

namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>Excludes the words of a curriculum list in the world edition.</summary>
public sealed class RequireExclusion(DocumentID listID) : ActivityRequirement
{
    public static readonly DocumentID GlobalGameWorldExclusionID = "b6bc3ea2-f621-4452-ae2f-0100fee51814";

    /// <summary>The list of words that cannot be told apart by the shadows of their pictures.</summary>
    public static readonly DocumentID IndistinctShadowExclusionID = "7c1f0a52-3f0e-4b8e-9d57-6a2be4c81d93";

    /// <summary>The list of words that name every fish in the fishing game, not only the one with the right picture.</summary>
    public static readonly DocumentID FishingExclusionID = "e94b6d18-05a7-4c3d-8f62-1b7d90c5ae26";

    public DocumentID ListID { get; } = listID;

    public static CurriculumExclusionList? GetGlobalExclusionList() =>
        CollectionManager.CurriculumObjects.Find<CurriculumExclusionList>(GlobalGameWorldExclusionID);

    public static void FilterLearningElementsByExclusions(
        ref List<LearningElement> elements, IEnumerable<CurriculumExclusionList> exclusionLists, RequireExclusion? requirement)
    {
        if (requirement != null && WrenfoldApp.IsWorld && exclusionLists.FirstOrDefault(list => list.ID == requirement.ListID) is { } list)
            elements = elements.FindAll(element => !list.ExcludedWords.Exists(word => word?.ID == element.CurriculumObject.ID));
    }
}
