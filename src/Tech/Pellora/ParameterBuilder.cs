/*
 * Collects names and values through chained calls, which all go through Set and return the same
 * builder. BuildParams ends the chain.
 */
using System.Collections.Generic;
using System.Globalization;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;

namespace Velmont.Tech.Pellora;

/// <summary>Builds the query parameters of a request.</summary>
public sealed class ParameterBuilder
{
    private readonly OrderedDictionary<string, string> _parameters = [];

    public ParameterBuilder AsPaged(int page, int pageSize) =>
        Set("page", page.ToString(CultureInfo.InvariantCulture)).Set("pageSize", pageSize.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// A null value is logged and left out, so the request goes on without that parameter and an
    /// earlier value of the same name stays.
    /// </summary>
    public ParameterBuilder With(string paramName, string? param)
    {
        if (param != null)
            return Set(paramName, param);
        Log.Error("Pellora Parameter Builder supplied with Null Parameter for {0}", paramName);
        return this;
    }

    public ParameterBuilder With(string paramName, bool param) => Set(paramName, param ? "True" : "False");

    /// <summary>Not used at present.</summary>
    public ParameterBuilder WithSearch(string searchTerm) => Set("search", searchTerm);

    public ParameterBuilder WithSort(string sortField, SortType sortType) => Set("sortField", sortField).Set("sortType", sortType.ToString());

    /// <summary>
    /// This is the builder's own dictionary, not a copy, so later calls on the builder show up in
    /// it.
    /// </summary>
    public IReadOnlyDictionary<string, string> BuildParams() => _parameters;

    private ParameterBuilder Set(string name, string value)
    {
        // Setting a name again replaces its value but keeps its first position.
        _parameters[name] = value;
        return this;
    }
}
