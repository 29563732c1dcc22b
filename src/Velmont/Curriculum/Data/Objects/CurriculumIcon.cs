using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Objects;

/// <summary>An icon for a curriculum item. The asset map lists its image under the icon's id.</summary>
public sealed class CurriculumIcon : CurriculumObject
{
    /// <summary>An internal description for authors.</summary>
    public string? Description { get; set; }

    /// <summary>Resolves a link to its icon, or returns null.</summary>
    public static CurriculumIcon? From(DocumentLink<IconDocument>? link)
    {
        if (link?.Get() is not { } document)
            return null;
        var icon = new CurriculumIcon();
        icon.Initialize(document);
        return icon;
    }

    public void Initialize(IconDocument document)
    {
        Name = document.Name;
        ID = document.ID;
        Description = document.Description;
    }
}
