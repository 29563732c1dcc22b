using Client.Screens.GenderSelect;
using Tech.General;
using Tests.Support;
using Xunit;

namespace Tests.Parents;

/// <summary>Tests of how the name that a child types becomes one in Latin letters.</summary>
public sealed class LatinNameTests : FlowTestBase
{
    [Theory]
    [InlineData("Sofía", "Sofia")]
    [InlineData("Íñigo", "Inigo")]
    [InlineData("Łucja", "Lucja")]
    [InlineData("Đức Anh", "DucAnh")]
    [InlineData("Мия", "Miya")]
    [InlineData("Жанна", "Zhanna")]
    [InlineData("ゆうた", "Yuta")]
    [InlineData("しょうこ", "Shoko")]
    [InlineData("おうすけ", "Osuke")]
    [InlineData("ソフィア", "Sofia")]
    [InlineData("ウィリアム", "Wiriamu")]
    [InlineData("はっとり", "Hattori")]
    [InlineData("지우", "Jiu")]
    [InlineData("민준", "Minjun")]
    [InlineData("Anne-Marie 2", "AnneMarie")]
    [InlineData("Wolfeschlegelstein", "Wolfeschlege")]
    [InlineData("小明", "")]
    [InlineData("Mia😀", "Mia")]
    public void GenderSelectScreenWritesNamesInLatinLetters(string typed, string expected)
    {
        Assert.Equal(expected, GenderSelectScreen.GetValidName(typed).UppercaseFirst());
        // A field converts the name after every letter. A small "tsu" alone has no Latin letter, so the doubling that it stands for is lost.
        var name = "";
        foreach (var letter in typed)
            name = GenderSelectScreen.GetValidName(name + letter).UppercaseFirst();
        Assert.Equal(expected.Replace("tt", "t"), name);
    }
}
