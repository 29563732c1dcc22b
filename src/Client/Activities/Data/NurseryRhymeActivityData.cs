/*
 * Holds the ID, title and icon of a nursery rhyme, read from a curriculum object or a document.
 * Both public constructors chain to the private one and then set the icon, which the document's
 * constructor has to convert first.
 */
using Client.Classroom.Curriculum;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;
using Velmont.Curriculum.Data.Translatables;

namespace Client.Activities;

/// <summary>The nursery rhyme that an activity plays.</summary>
public sealed class NurseryRhymeActivityData : ActivityData
{
    public NurseryRhymeActivityData(CurriculumNurseryRhyme rhyme)
        : this(rhyme.NurseryRhymeId, rhyme.DisplayName) => IconOverride = rhyme.IconOverride;

    public NurseryRhymeActivityData(NurseryRhymeDataSourceDocument document)
        : this(document.NurseryRhymeID, document.DisplayName) => IconOverride = CurriculumIcon.From(document.IconOverride);

    /// <summary>
    /// The title is translated once, at construction, and is null if there are no names.
    /// </summary>
    private NurseryRhymeActivityData(string? rhyme, Translatable<string>? names)
    {
        NurseryRhymeID = rhyme;
        DisplayName = names?.Current();
    }

    /// <summary>The name under which the rhyme's assets are found.</summary>
    public string? NurseryRhymeID { get; }
}
