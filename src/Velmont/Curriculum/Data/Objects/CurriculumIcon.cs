using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Objects;

/// <summary>A picture for something of the curriculum; the asset map has it under the icon's id.</summary>
public sealed class CurriculumIcon : CurriculumObject
{
    /// <summary>For authors.</summary>
    public string? Description { get; set; }

    /// <summary>The icon that a link leads to; null without one.</summary>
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
