using System.Text;
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

/// <summary>Generates the class Texts, with a constant for each named text in content/texts: "16003": { "name": "OneWarmCup", … is Texts.OneWarmCup.</summary>
[Generator]
public sealed class TextNames : IIncrementalGenerator
{
    static readonly Regex text = new(@"^\s*""(\d+)"": \{ ""name"": ""(\w+)"", ""en"": ""((?:[^""\\]|\\.)*)""", RegexOptions.Multiline);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var members = context.AdditionalTextsProvider.Where(it => it.Path.EndsWith(".json", StringComparison.Ordinal)).Select((file, stop) =>
            string.Concat(text.Matches(file.GetText(stop)?.ToString() ?? "").Cast<Match>()
                .Select(it => Member(it.Groups[1].Value, it.Groups[2].Value, it.Groups[3].Value))));
        context.RegisterSourceOutput(members.Collect(), (made, families) => made.AddSource("Texts.g.cs", SourceText.From($$"""
            namespace LanternsBelow;

            /// <summary>The numbers of the texts that code says. Texts that are said in turn follow each other: Texts.Next + 1 is the one after it.</summary>
            public static class Texts
            {
            {{string.Concat(families)}}
            }
            """, Encoding.UTF8)));
    }

    static string Member(string id, string name, string words) =>
        $"    /// <summary>{words.Replace("&", "&amp;").Replace("<", "&lt;")}</summary>\n    public const int {name} = {id};\n";
}
