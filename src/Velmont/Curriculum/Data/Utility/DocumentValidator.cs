using System.Collections;
using System.Collections.Generic;
using System.Reflection;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Utility;

/// <summary>Reports a document's missing required members and its broken links.</summary>
/// <remarks>
/// A link in a collection within a record or another collection is not tested itself. Instead, the links of the document to which it leads are tested.
/// </remarks>
public sealed class DocumentValidator
{
    /// <summary>The number of levels that are searched for links: the document, and three levels of what it contains or links to.</summary>
    private const int LinkDepth = 4;

    public bool Validate(ICurriculumDocument document, out List<string> errors)
    {
        ValidateRequiredFields(document, out errors);
        ValidateLinks(document, out var links);
        errors.AddRange(links);
        return errors.Count == 0;
    }

    public bool ValidateRequiredFields(ICurriculumDocument document, out List<string> errors)
    {
        errors = [];
        foreach (var member in document.GetType().GetProperties())
        {
            if (member.GetCustomAttribute<RequiredAttribute>() == null)
                continue;
            var fault = member.GetValue(document) switch
            {
                null => " was null",
                "" => " string was null or empty",
                IList { Count: 0 } => " was an empty list",
                _ => null,
            };
            if (fault != null)
                errors.Add(member.Name + fault);
        }

        return errors.Count == 0;
    }

    public bool ValidateLinks(ICurriculumDocument document, out List<string> errors)
    {
        errors = [];
        foreach (var link in DependencyFinder.FindAllChildInstancesOf<DocumentLink>(document, false, LinkDepth))
        {
            if (!link.IsValid())
                errors.Add($"Link couldn't be retrieved for {document.Name} ({document.ID})");
        }

        return errors.Count == 0;
    }
}
