/*
 * Chains paging, sorting and plain parameters into one query: the second "page" replaces 0 with 7
 * in its original first place, and the null "no" is left out and logged as one error.
 */
using Tests.Support;
using Velmont.Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;

namespace Tests.Accounts;

public sealed class ParameterBuilderTests : FlowTestBase
{
    [Fact]
    public void ParameterBuilderKeepsTheOrderReplacesValuesAndReportsNull()
    {
        var query = new ParameterBuilder().AsPaged(0, 5).With("no", null).With("a", true).WithSort("Name", SortType.Descending).With("page", "7").BuildParams();
        Assert.Equal("[page, 7] [pageSize, 5] [a, True] [sortField, Name] [sortType, Descending]", string.Join(' ', query));
        Assert.Contains("no", Assert.Single(TakeErrors()));
    }
}
