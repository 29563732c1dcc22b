/*
 * Runs DocumentValidator on documents with known faults and on one without any, and compares the
 * error texts exactly and in order. Validate must return true just when the list of errors is
 * empty.
 */
using Tests.Support;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Utility;
using Xunit;

namespace Tests.Curriculum;

public sealed class DocumentValidatorTests : FlowTestBase
{
    /// <summary>
    /// The message names the document and not the link, so the broken links to "cow" and "pig" give
    /// two equal texts.
    /// </summary>
    public static TheoryData<ICurriculumDocument, string[]> Faults => new()
    {
        { new WordListDataSourceDocument { Words = [] }, ["Words was an empty list"] },
        { new URLDataSourceDocument { URL = "" }, ["URL string was null or empty", "DisplayName was null"] },
        { new CurriculumWordDocument(), [] },
        // A broken link that occurs twice is reported once.
        {
            new WordListDataSourceDocument { ID = "1", Name = "Farm", Words = [new("cow"), new("cow"), new("pig")] },
            ["Link couldn't be retrieved for Farm (1)", "Link couldn't be retrieved for Farm (1)"]
        },
    };

    [Theory]
    [MemberData(nameof(Faults), DisableDiscoveryEnumeration = true)]
    public void DocumentValidatorReportsMissingValuesAndBrokenLinks(ICurriculumDocument document, string[] faults)
    {
        Assert.Equal(faults.Length == 0, new DocumentValidator().Validate(document, out var errors));
        Assert.Equal(faults, errors);
    }
}
