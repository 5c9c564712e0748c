namespace Art.World;

/// <summary>The digits that stand on doors, boards and tiles.</summary>
static class Digits
{
    public const int Wide = 3, High = 5;

    static readonly string[] Rows =
    [
        "###  #  ### ### # # ### ### ### ### ###",
        "# # ##    #   # # # #   #     # # # # #",
        "# #  #  ### ### ### ### ###   # ### ###",
        "# #  #  #     #   #   # # #   # # #   #",
        "### ### ### ###   # ### ###   # ### ###",
    ];

    /// <summary>Whether a digit covers the pixel in a column and a row of it.</summary>
    public static bool Cover(int digit, int column, int row) =>
        column is >= 0 and < Wide && row is >= 0 and < High && Rows[row][digit * (Wide + 1) + column] == '#';
}
