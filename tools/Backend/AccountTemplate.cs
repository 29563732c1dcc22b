using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Creates accounts from JSON templates, whose texts may contain placeholders.</summary>
/// <remarks>
/// In a list, an object with "$times" is repeated that many times. These placeholders are replaced:
/// <list type="table">
/// <item><term>{n}</term><description>the number of the repeated object, beginning with 1</description></item>
/// <item><term>{id}</term><description>an id that differs between accounts, places and repetitions, and is the same at each start</description></item>
/// <item><term>{me}</term><description>the id of the account</description></item>
/// <item><term>{here}</term><description>the address of the backend, filled in when a request is answered</description></item>
/// <item><term>{ago}</term><description>the date {n} days ago</description></item>
/// <item><term>{ago 30}, {in 30}</term><description>the date 30 days ago, or in 30 days</description></item>
/// <item><term>{course NAME}, {data NAME}</term><description>the id of a course or data source of the curriculum</description></item>
/// </list>
/// </remarks>
internal sealed partial class AccountTemplate(string account)
{
    private const string Repetitions = "$times";

    private static readonly Lazy<JObject> Curriculum = new(static () => Read("Curriculum"));

    /// <summary>The fixed ids of the first words of the curriculum. Those of all other words are derived from the words.</summary>
    public static IReadOnlyList<string> FixedWordIds =>
    [
        .. Curriculum.Value["fixedDocuments"]!
            .Where(static document => (string?)document["kind"] == "Word")
            .Select(static document => (string)document["documentId"]!),
    ];

    /// <summary>The names of all templates in a resource folder.</summary>
    public static IEnumerable<string> NamesIn(string folder) => typeof(AccountTemplate).Assembly.GetManifestResourceNames()
        .Where(name => name.StartsWith(folder + "/", StringComparison.Ordinal))
        .Select(name => name[(folder.Length + 1)..])
        .Order(StringComparer.Ordinal);

    /// <summary>Creates an account in its initial state.</summary>
    /// <param name="template">The template's resource folder and name.</param>
    /// <param name="account">The name of the account, from which all its ids are derived.</param>
    public static Account Create(string template, string account) => new(account, (JObject)new AccountTemplate(account).Fill(Read(template), 0));

    /// <summary>Derives an id from a text. Equal texts give equal ids.</summary>
    public static string Id(string text) => new Guid(MD5.HashData(Encoding.UTF8.GetBytes(text))).ToString();

    private static JObject Read(string resource)
    {
        using var stream = typeof(AccountTemplate).Assembly.GetManifestResourceStream(resource)
            ?? throw new ArgumentException($"There is no \"{resource}\".");
        using var reader = new JsonTextReader(new StreamReader(stream)) { DateParseHandling = DateParseHandling.None };
        return JObject.Load(reader);
    }

    [GeneratedRegex(@"\{(\w+)(?: (\w+))?\}")]
    private static partial Regex Placeholder();

    private JToken Fill(JToken token, int number) => token switch
    {
        JObject entry => new JObject(
            entry.Properties().Where(static member => member.Name != Repetitions).Select(member => new JProperty(member.Name, Fill(member.Value, number)))),
        JArray list => new JArray(list.SelectMany(item => Repeat(item, number))),
        JValue { Type: JTokenType.String } text => Placeholder().Replace((string)text!, placeholder => ValueOf(placeholder, text.Path, number)),
        _ => token,
    };

    private IEnumerable<JToken> Repeat(JToken item, int number) => item is JObject entry && entry[Repetitions] is { } times
        ? Enumerable.Range(1, (int)times).Select(each => Fill(entry, each))
        : [Fill(item, number)];

    private string ValueOf(Match placeholder, string path, int number)
    {
        var argument = placeholder.Groups[2].Value;
        return placeholder.Groups[1].Value switch
        {
            "n" => number.ToString(CultureInfo.InvariantCulture),
            "id" => Id($"{account} {path} {number}"),
            "me" => Id(account),
            "ago" => Day(-(int.TryParse(argument, out var days) ? days : number)),
            "in" => Day(int.Parse(argument, CultureInfo.InvariantCulture)),
            // The address is not known before the backend runs.
            "here" => placeholder.Value,
            "course" => Document("courses", argument),
            "data" => Document("dataSources", argument),
            _ => throw new FormatException($"{account}: the placeholder {placeholder.Value} is unknown."),
        };
    }

    private static string Day(int fromToday) => DateTime.UtcNow.Date.AddDays(fromToday).ToString("yyyy-MM-ddTHH:mm:ssZ", CultureInfo.InvariantCulture);

    private static string Document(string table, string name) =>
        (string)Curriculum.Value[table]!.First(document => (string?)document["name"] == name)["documentId"]!;
}
