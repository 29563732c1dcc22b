/*
 * Checks that assets asked for under an unknown ID throw an error that names the ID. A new map is
 * installed first, so that no mapping from elsewhere can answer.
 */
using System.Collections.Generic;
using Client.Learning;
using Client.TeacherPlatform;
using Tests.Support;
using Xunit;

namespace Tests.Curriculum;

public sealed class CurriculumAssetMapTests : FlowTestBase
{
    [Fact]
    public void CurriculumAssetMapThrowsForAnUnknownDocument()
    {
        CurriculumAssetMap.Initialize(new CurriculumAssetMap());
        var error = Assert.Throws<KeyNotFoundException>(static () => CurriculumAssetMap.LoadAssets<PhonemeAssetMapping, PhonemeAssets>("nobody", null));
        Assert.StartsWith("Failed to locate mapping for document", error.Message);
        Assert.Contains("with ID nobody", error.Message);
    }
}
