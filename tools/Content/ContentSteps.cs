using System;
using System.Collections.Generic;
using System.Linq;
using WrenfoldTools.Books;
using WrenfoldTools.Lessons;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Content;

/// <summary>Finds all steps of the content build by reflection.</summary>
public static class ContentSteps
{
    public static IReadOnlyList<IContentStep> All() => [.. typeof(ContentSteps).Assembly.GetTypes()
        .Where(static type => typeof(IContentStep).IsAssignableFrom(type) && type is { IsAbstract: false, IsNested: false })
        .OrderBy(static type => type.FullName, StringComparer.Ordinal)
        .Select(static type => (IContentStep)Activator.CreateInstance(type)!)];

    /// <summary>All steps except for those that make sounds. These take much of the time of a build, and pictures do not need them.</summary>
    public static IEnumerable<IContentStep> WithoutSpeech() =>
        All().Where(static step => step is not (BookVoiceStep or CurriculumStep or SpeechClipStep or SoundStep));
}
