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

/// <summary>Reads the text files from which accounts begin.</summary>
/// <remarks>
/// In a list, an object with "$times" stands for so many of them. In texts, {n} is the number of that object, {id} an id of its own, {me} that of the account,
/// {here} the address of the backend, {ago} a time so many days ago, {ago 30} and {in 30} a time thirty days from today, and {course NAME} or
/// {data NAME} the id of a document of the curriculum.
/// </remarks>
internal sealed partial class AccountTemplate(string account)
{
    private static readonly Lazy<JObject> Curriculum = new(static () => Read("Curriculum"));

    /// <summary>The templates in a folder.</summary>
    public static IEnumerable<string> NamesIn(string folder) => typeof(AccountTemplate).Assembly.GetManifestResourceNames()
        .Where(name => name.StartsWith(folder + "/", StringComparison.Ordinal))
        .Select(name => name[(folder.Length + 1)..])
        .Order(StringComparer.Ordinal);

    /// <summary>The account as it is before anybody has played with it.</summary>
    /// <param name="template">The folder and name of the file.</param>
    /// <param name="account">The name of the account, from which its ids follow.</param>
    public static Account Create(string template, string account) => new(account, (JObject)new AccountTemplate(account).Fill(Read(template), 0));

    /// <summary>An id that is the same for the same text.</summary>
    public static string Id(string place) => new Guid(MD5.HashData(Encoding.UTF8.GetBytes(place))).ToString();

    private static JObject Read(string resource)
    {
        using var stream = typeof(AccountTemplate).Assembly.GetManifestResourceStream(resource)
            ?? throw new ArgumentException($"There is no \"{resource}\".");
        using var reader = new JsonTextReader(new StreamReader(stream)) { DateParseHandling = DateParseHandling.None };
        return JObject.Load(reader);
    }

    [GeneratedRegex(@"\{(\w+)(?: (\w+))?\}")]
    private static partial Regex Mark();

    private JToken Fill(JToken token, int number) => token switch
    {
        JObject entry => new JObject(entry.Properties().Select(member => new JProperty(member.Name, Fill(member.Value, number)))),
        JArray list => new JArray(list.SelectMany(item => Repeat(item, number))),
        JValue { Type: JTokenType.String } text => Mark().Replace((string)text!, mark => Value(text.Path, mark, number)),
        _ => token,
    };

    private IEnumerable<JToken> Repeat(JToken item, int number)
    {
        if (item is not JObject entry || entry["$times"] is not { } times)
            return [Fill(item, number)];
        entry.Remove("$times");
        return Enumerable.Range(1, (int)times).Select(each => Fill(entry, each)).ToArray();
    }

    private string Value(string path, Match mark, int number) => mark.Groups[1].Value switch
    {
        "n" => number.ToString(CultureInfo.InvariantCulture),
        // The same at each start, and another one for each account.
        "id" => Id($"{account} {path} {number}"),
        "me" => Id(account),
        "ago" => Day(-(int.TryParse(mark.Groups[2].Value, out var days) ? days : number)),
        "in" => Day(int.Parse(mark.Groups[2].Value, CultureInfo.InvariantCulture)),
        // Only the running backend knows.
        "here" => mark.Value,
        "course" => Document("courses", mark.Groups[2].Value),
        "data" => Document("dataSources", mark.Groups[2].Value),
        var other => throw new FormatException($"{account}: nobody knows what \"{{{other}}}\" means."),
    };

    private static string Day(int fromToday) => DateTime.UtcNow.Date.AddDays(fromToday).ToString("yyyy-MM-ddTHH:mm:ssZ", CultureInfo.InvariantCulture);

    private static string Document(string table, string name) =>
        (string)Curriculum.Value[table]!.First(document => (string?)document["name"] == name)["documentId"]!;
}
